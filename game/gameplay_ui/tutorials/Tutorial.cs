namespace Gloomhall_5;

/// <summary>One step of a level's lessons.</summary>
public class Tutorial
{
    /// <summary>For whoever writes the level.</summary>
    public string name = "";

    public string tutorialText = "";

    /// <summary>What it tells him to get. Who has one in his bag reads the other text, and who carries one needs the step no more.</summary>
    public ItemName gets = ItemName.NONE;

    public string textForOwner = "";
    public List<SceneObject?> tutorialObjects = [];

    /// <summary>Design events, sent once; empty ones send nothing.</summary>
    public string startLog = "",
        completionLog = "";

    public TutorialType tutorialType;
    public InstructionMode instructionMode = InstructionMode.INSTRUCTION_MESSAGE;
    public List<HUDElementsID> hudElementsToShow = [],
        hudElementsToFocus = [];

    /// <summary>The player's view turns to it.</summary>
    public SceneObject? objectToLookAt;

    /// <summary>Steps that are to run are written with false.</summary>
    public bool isCompleted = true;

    public bool hideObjectsOnCompletion = true;
    public bool stopPlayerMovement,
        stopPlayerRotation;

    /// <summary>With it the guided play of the level counts as done.</summary>
    public bool isLevelMarkTutorial;

    public bool isStartLogGiven,
        isCompleteLogGiven;
}
