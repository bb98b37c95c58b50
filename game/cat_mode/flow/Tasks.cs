using static Whiskrun.InCatGame;

namespace Whiskrun;

public enum TaskKind
{
    /// Throw, and so break, things.
    Throw,
    HitTeacher,
    BurstBalloon,
    ScratchTeacher,
    ClimbFridge,

    /// Let the dog take the blame.
    BlameDog,
    PlayArcade,
}

/// <summary>Something to be done so many times.</summary>
public abstract class Counted
{
    public string taskDescription = "";
    public int done,
        needed = 1;

    public string Line => $"{taskDescription} ({done}/{needed})";
}

/// <summary>One task of a level.</summary>
public class Tasks : Counted
{
    public TaskKind kind;

    /// <summary>What counts, where something is thrown.</summary>
    public List<ItemsEnums> thrownItemName = [];

    /// <summary>They are in the house while it is this task's turn.</summary>
    public SceneObject? taskRelatedItems;

    public bool taskOnHint;
}

/// <summary>Mischief with the dog that no level needs to be won.</summary>
public class SideQuest : Counted
{
    public void Count()
    {
        if (done == needed)
            return;
        if (++done == needed)
            Board.Play(Board.completeTask);
        Ui.UpdateSideQuestTaskText();
    }
}
