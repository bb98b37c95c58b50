/*
 * The first contact by the player or an animal uses the area up and splits by tag: the boy is
 * stopped and LevelEnd follows two seconds later, while an animal only makes the linked characters
 * react. The outcome reaches GameManager_Old as flags, which it checks each frame to end the
 * puzzle.
 */
namespace PullTheString;

/// <summary>An area in a pin puzzle of the older kind. As soon as somebody steps into the area, the puzzle is won or lost.</summary>
public class DetectionCube : Component
{
    public enum CubeType
    {
        Loose,
        Win,
        playerloose,
    }

    public CubeType detectionType;

    [Required]
    public LevelDataRaveZedAve leveldata = null!;
    public SceneObject[] enableObjectOnPlayerTriggerEnter = [];
    public Character[] winEndAnimations = [],
        looseEndAnimations = [],
        assositedNPCs = [];
    public float NPCreactionTime;
    /// <summary>
    /// Must be set when detectionType is Loose, because StopBoy calls it without a null check.
    /// </summary>
    public Teacher? teacherCharacter;

    bool once;

    protected override void OnEnabled() => this.After(NPCreactionTime, () => Array.ForEach(assositedNPCs, animal => animal.action(false)));

    protected override void ContactBegan(Collider other)
    {
        if (once || other.Tag is not (PinTags.Player or PinTags.Animal))
            return;
        once = true;
        enableObjectOnPlayerTriggerEnter.Switch(true);
        if (other.Tag == PinTags.Player)
            StopBoy();
        else
            Array.ForEach(assositedNPCs, animal => animal.Reaction());
        // Here either visitor loses at once, whereas Loose and Win count only for the player,
        // through StopBoy.
        if (detectionType != CubeType.playerloose)
            return;
        Array.ForEach(looseEndAnimations, loser => loser.playLooseAnimations());
        GameManager_Old.instance!.isPlayerCaught = true;
    }

    void StopBoy()
    {
        var boy = leveldata.Jory_!.Get<Jory>()!;
        boy.CanMove = false;
        boy.Rotation = Turn.Towards(-Camera.Main!.Object.Forward);
        if (detectionType == CubeType.Loose)
            teacherCharacter!.Reaction();
        else if (detectionType == CubeType.Win)
            Array.ForEach(winEndAnimations, winner => winner.PlayWinAnimation());
        Later(nameof(LevelEnd), 2);
    }

    public void LevelEnd()
    {
        // The |= keeps a flag that is already true; for playerloose both comparisons are false, so
        // nothing changes here.
        GameManager_Old.instance!.isPlayerCaught |= detectionType == CubeType.Loose;
        GameManager_Old.instance.isLevelCompleted |= detectionType == CubeType.Win;
    }
}
