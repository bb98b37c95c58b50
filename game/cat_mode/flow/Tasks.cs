namespace Whiskrun;

public enum TaskKind
{
    /// Throw things, so that they break.
    Throw,
    HitTeacher,
    BurstBalloon,
    ScratchTeacher,
    ClimbFridge,
    BlameDog,
    PlayArcade,
}

/// <summary>One task of a level: something to be done a number of times.</summary>
public class Tasks
{
    public string taskDescription = "";
    public int done,
        needed = 1;

    public TaskKind kind;

    /// <summary>The items that count, if the task is to throw something.</summary>
    public List<ItemsEnums> thrownItemName = [];

    /// <summary>Things that are in the house only during this task.</summary>
    public SceneObject? taskRelatedItems;

    public bool taskOnHint;
}
