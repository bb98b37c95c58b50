/*
 * Collects finished tasks in a list that other code reaches through Instance, which the latest
 * component to wake sets to itself.
 */
namespace Gloomhall_5;

public enum PlayerTaskName
{
    TV_BREAK,
    SWITCH_TV_ON,
    TV_SHORT_CIRCUIT,
    PERISH_CAKE,
    CUT_CHAIR_LEG,
    PUT_SPICES_IN_PIZZA,
}

/// <summary>Remembers what the player has done in this level.</summary>
public class PlayerTaskManager : Component
{
    public static PlayerTaskManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    public List<PlayerTaskName> task = [];

    protected override void OnWake() => Instance = this;

    /// <summary>
    /// A task added twice is listed twice.
    /// </summary>
    public void AddToCompletedTasks(PlayerTaskName done) => task.Add(done);
}
