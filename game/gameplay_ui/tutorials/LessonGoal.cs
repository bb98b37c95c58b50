using Gloomhall_5;
using static InLevel;

/// <summary>Ends its lesson once the player has done what he was asked to, and begins the next.
/// It is switched on only during that lesson.</summary>
public class LessonGoal : TutorialWayPoints
{
    public enum Asked
    {
        /// Nothing. Only <see cref="until"/> ends the lesson.
        None,
        Walks,
        ComesNear,
        OpensDoor,

        /// The player is near enough for the E key to do something.
        CanUseSomething,
        UsesSomething,
    }

    public Asked deed;

    /// <summary>How far he must walk, or how near he must be.</summary>
    public float metres = 2;

    /// <summary>An instruction of the level. A player who has already got this far no longer needs the lesson.</summary>
    public string until = "";

    Vector3 begunAt;
    DoorManual? door;
    int lastStep;
    bool hasUsed;

    static Vector3 Player => Hub.player!.Position;
    bool IsNear => Vector3.Distance(Player, Position) <= metres;

    /// <summary>Whether the E key would do something here, other than open a door nearby.</summary>
    bool CanUse =>
        HUD.Eyes is { } eyes
        && (eyes.Use == Use.OwnButton || eyes.Use != Use.Nothing && Vector3.Distance(eyes.observingPoint, Position) < 1.5f);

    protected override void OnEnabled()
    {
        begunAt = Player;
        if (deed == Asked.OpensDoor)
            door = World.FindAll<DoorManual>().MinBy(d => Vector3.Distance(d.Position, Position));
        lastStep = until == "" ? int.MaxValue : HUD.Instance!.instructionManager.instructions.IndexOf(until);
        if (lastStep < 0)
            Log.Error($"A lesson ends at the instruction \"{until}\", but the level has no such instruction");
        Button.Clicked += NoteUse;
    }

    protected override void OnDisabled() => Button.Clicked -= NoteUse;

    void NoteUse(Button button) => hasUsed |= button.Key == Key.E && IsNear;

    protected override void OnFrame()
    {
        var isDone = deed switch
        {
            Asked.Walks => Vector3.Distance(Player, begunAt) >= metres,
            Asked.ComesNear => IsNear,
            Asked.OpensDoor => door is { isOpen: true },
            Asked.CanUseSomething => IsNear && CanUse,
            Asked.UsesSomething => hasUsed,
            _ => false,
        };
        if (!isDone && Constant.InstructionsCount < lastStep)
            return;
        if (tutorialToStart == TutorialType.NONE)
            TutorialsHandler.instance?.CompleteCurrentTutorials();
        else
            TutorialPointTriggerEvent();
    }
}
