/*
 * Holds the settings and helpers that the older pins share, and leaves the reaction to a tap to
 * subclasses through PointerClicked. A subclass calls PullOut to start the slide and sets isOpen
 * itself, since PullOut does not. Other pins read isOpen through dependentPin to learn whether
 * they may come out.
 */
namespace PullTheString;

/// <summary>The base class of the older pins. A tween on the pin's own object pulls it out; it is off until then.</summary>
public abstract class MainPlatform : Component, IPointerTarget
{
    public enum state
    {
        pranked,
        win,
        loose,
        playerCaught,
        neutral,
    }

    public bool isOpen,
        isFreeze,
        canFreezeOther;
    public SceneObject[] freezePins = [];
    public bool hasDependentPin;
    public MainPlatform? dependentPin;

    public float animationtime;
    public bool hasDependentCharacters;
    public Character[] dependentCharacters = [];
    public bool[] dependentCharactersReact = [];
    /// <summary>
    /// Paired by index with dependentCharacters, like the reactions above. An array shorter than
    /// the characters throws when the loop reaches its end.
    /// </summary>
    public string[] animatorStrings = [];

    public SceneObject?[] enableObjectsOnPinOpen = [],
        disableObjectsOnPinOpen = [];

    /// <summary>The child that the teacher goes for when this pin opens.</summary>
    public Character? destinedObject;

    [Required]
    public LevelDataRaveZedAve leveldata = null!;
    public bool canTeacherCaught,
        canSetTarget,
        pinRun;
    public SceneObject? ObjectToSetTarget,
        targetObj;
    public state platformstate = state.neutral;

    public int pinID;
    public Collider? boxCollider,
        triggerCollider;
    public bool isWin,
        hasMoveCharacter;

    public abstract void PointerClicked();

    public virtual void action() { }

    public virtual void reaction() { }

    protected void PullOut() => Get<MoveTween>()!.Enabled = true;

    /// <summary>
    /// Returns at once; the animations start animationtime seconds later.
    /// </summary>
    public void playAnimation() => this.After(animationtime, Animate);

    void Animate()
    {
        for (var i = 0; i < dependentCharacters.Length; i++)
            dependentCharacters[i].anim.Set(animatorStrings[i], true);
    }

    public void OnPinOpen()
    {
        enableObjectsOnPinOpen.Switch(true);
        disableObjectsOnPinOpen.Switch(false);
    }

    /// <summary>
    /// Switches off the pin's box collider and leaves the tween as it is.
    /// </summary>
    public void turnTweenOff() => Get<BoxCollider>()!.Enabled = false;
}
