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

/// <summary>One task of a level: something to be done so many times.</summary>
public class Tasks
{
    public string taskDescription = "";
    public int done,
        needed = 1;

    public TaskKind kind;

    /// <summary>What counts, where something is thrown.</summary>
    public List<ItemsEnums> thrownItemName = [];

    /// <summary>They are in the house while it is this task's turn.</summary>
    public SceneObject? taskRelatedItems;

    public bool taskOnHint;
}
