namespace Gloomhall_5;

/// <summary>One step of a level's lessons.</summary>
public class Tutorial
{
    /// <summary>A note for the author of the level.</summary>
    public string name = "";

    public string tutorialText = "";

    /// <summary>The item that the step tells the player to get.
    /// If it is in his bag, he reads `textForOwner` instead; if he is carrying it, the step is skipped.</summary>
    public ItemName gets = ItemName.NONE;

    public string textForOwner = "";
    public List<SceneObject?> tutorialObjects = [];

    /// <summary>Analytics events, each sent once; empty ones send nothing.</summary>
    public string startLog = "",
        completionLog = "";

    public TutorialType tutorialType;
    public InstructionMode instructionMode = InstructionMode.INSTRUCTION_MESSAGE;
    public List<HUDElementsID> hudElementsToShow = [],
        hudElementsToFocus = [];

    /// <summary>The player's view turns to this object.</summary>
    public SceneObject? objectToLookAt;

    /// <summary>Must be set to false for a step that should run.</summary>
    public bool isCompleted = true;

    public bool hideObjectsOnCompletion = true;
    public bool stopPlayerMovement,
        stopPlayerRotation;

    /// <summary>If true, the level's tutorial counts as played once this step is done.</summary>
    public bool isLevelMarkTutorial;

    public bool isStartLogGiven,
        isCompleteLogGiven;
}
