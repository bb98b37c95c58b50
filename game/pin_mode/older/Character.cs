namespace PullTheString;

/// <summary>A character in a pin puzzle of the older kind.
/// The code changes his position itself, and sets flags of his animator to match.</summary>
public abstract class Character : Component
{
    [Required]
    public LevelDataRaveZedAve leveldata = null!;
    public float movSpeed = 1;
    public bool isCharacterOnground;
    public SceneObject? destinationPoint;
    public bool canRunTowardsTarget;

    /// <summary>Things that can appear in his hand. Each one's index is the ID of the object that he takes.</summary>
    public SceneObject[] handItems = [];
    public bool hasObjectToHide,
        isNPC;
    public string winAnimStateBool = "",
        looseAnimStateBool = "";
    public SceneObject[] objectsToEnable = [],
        objectsToDisable = [];

    [Beside(nameof(objectsToEnable))]
    public float[] objectsEnableTime = [];

    [Beside(nameof(objectsToDisable))]
    public float[] objectsDisableTime = [];

    public Animator anim => field ??= Get<Animator>()!;

    protected static GameManager_Old Flags => GameManager_Old.instance!;

    /// <param name="state">Chooses one of two reactions, which differ between the characters.
    /// For the teacher, true means that she is pranked, and false that she may catch a child.</param>
    public virtual void action(bool state) { }

    public virtual void Reaction() { }

    public virtual void PlayWinAnimation() => anim.Set(winAnimStateBool, true);

    public virtual void playLooseAnimations() { }
}
