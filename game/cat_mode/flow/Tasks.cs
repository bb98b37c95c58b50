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

    /// <summary>True once the player has had a hint for this task.</summary>
    public bool taskOnHint;

    /// <summary>Brings the task's things into the house. If the player has already had the hint for them, they are marked.</summary>
    public void Begin()
    {
        taskRelatedItems.Switch(true);
        if (taskOnHint)
            Mark();
    }

    public void Mark()
    {
        foreach (var mark in taskRelatedItems?.AllInChildren<HintMark>() ?? [])
            mark.Show();
    }
}
