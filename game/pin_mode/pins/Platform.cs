/*
 * Opens on a tap and informs the teacher by two routes. SendTeacher gives her a child to go for,
 * and TellTeacher passes on this platform's state as a prank or a permission to catch. Both act on
 * the MainCharacter found through the level data, which reads the results in its own OnFrame. The
 * boy also reads isOpen there, to know when he may walk.
 */
namespace PullTheString;

/// <summary>The oldest kind of pin. It tells the teacher directly whether she is pranked or may catch a child.</summary>
public class Platform : Component, IPointerTarget
{
    public enum platformState
    {
        Pranked,
        Lose,
        Win,
        neutral,
    }

    public enum PlatformType
    {
        Pin,
        LockedPin,
        plank,
        pendulum,
    }

    public platformState platfomstate = platformState.neutral;
    public PlatformType platformType;
    public bool isOpen;
    public float coolDownTime = 0.5f,
        tmpCoolTime;
    public Platform? dependentPin;
    public bool hasDependentCharacters;
    public MainCharacter[] dependentCharacters = [];

    [Beside(nameof(dependentCharacters))]
    public string[] animatorStrings = [];

    /// <summary>The child that the teacher goes for when this platform opens.</summary>
    public MainCharacter? linkedChild;

    [Required]
    public LevelDataRaveZedAve leveldata = null!;
    public SceneObject? dependentFloor;

    MainCharacter Teacher => leveldata.teacherCharacter!.Get<MainCharacter>()!;

    protected override void OnWake() => tmpCoolTime = coolDownTime;

    public void PointerClicked()
    {
        // Comes before the lock test, so the characters react even to a tap on a pin that stays
        // shut.
        if (hasDependentCharacters)
            Later(nameof(Animate), 0.5f);
        // Only a LockedPin waits, and it needs a dependentPin. The other types open at the first
        // tap.
        if (platformType != PlatformType.LockedPin || dependentPin!.isOpen)
        {
            Get<MoveTween>()!.Enabled = true;
            isOpen = true;
        }
        if (!isOpen)
            return;
        if (!GameManager_Old.instance!.isPrankDone && linkedChild != null)
        {
            // A child on the level gets 1.5 seconds before the teacher is sent; otherwise she is
            // sent at once, ahead of TellTeacher.
            if (linkedChild.isCharacterOnLevel)
                Later(nameof(SendTeacher), 1.5f);
            else
                SendTeacher();
        }
        dependentFloor.Switch(false);
        Later(nameof(TellTeacher), 0.5f);
    }

    void Animate()
    {
        for (var i = 0; i < dependentCharacters.Length; i++)
            dependentCharacters[i].anim.Set(animatorStrings[i], true);
    }

    /// <summary>
    /// The child's PlayerNum picks the target: 1 sends her to the girl, any other number to the
    /// boy.
    /// </summary>
    void SendTeacher() => Teacher.setTeacherTarget(linkedChild!.PlayerNum);

    void TellTeacher()
    {
        // These flags are only raised, so opening a neutral platform later does not undo what an
        // earlier one told her.
        Teacher.canCaught |= platfomstate == platformState.Lose;
        Teacher.isPranked |= platfomstate == platformState.Pranked;
    }

    public void turnTweenOff() => Get<BoxCollider>()!.Enabled = false;
}
