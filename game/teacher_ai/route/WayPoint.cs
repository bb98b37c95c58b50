/*
 * Holds the settings for one stop on the teacher's route in two matching sets, one for the way
 * there and one for the stay. WayPointMovement steers her to the object's position, and contact
 * with the object's collider starts the second set, so a place needs a collider that is switched
 * on. OnTheWay and AtThePlace pack each set into an Act, which passes it on to her animation, her
 * camera and the things around her. Task adds to this class what the daily schedule needs.
 */
using Gloomhall_5;

/// <summary>
/// A place the teacher goes to, with everything she does on her way there and once she is there. Its trigger notices when she arrives.
/// </summary>
/// <remarks>Each list of things to show or hide comes with a list of delays in seconds, in the same order.</remarks>
public class WayPoint : Component
{
    public bool shouldDisableHud,
        shouldDisableHudOnNavStart;

    /// <summary>How many seconds she stays.</summary>
    public float timeForDoingTask;

    // -- how she moves on her way

    public float navAgentSpeedToStartNavigation = 1,
        animationSpeedToStartNavigation = 1;
    public Enemy_States animationOnStartNavigation;
    public Enemy_Hold_Item_WithTwoHands enemyHoldItemsTwoHandsOnNavStart;
    public Enemy_Face_States faceAnimationOnStartNavigation;
    /// <summary>
    /// Act.SetLayers sends all four weights, so a weight left at 0 is applied as 0 and doesn't keep
    /// what the layer had before. A task in which she carries something needs its arm weight set
    /// here; only the face starts at 1.
    /// </summary>
    public float singleHandLyrWeightNavStart,
        doubleHandLyrWeightNavStart,
        leftHandLyrWeightNavStart,
        faceLyrWeightNavStart = 1;
    /// <summary>
    /// OnTheWay pairs each of these with the weight of the same layer and passes it on as that
    /// weight's After value.
    /// </summary>
    public float singleHandLyrNavStartW8Time,
        doubleHandLyrNavStartW8Time,
        leftHandLyrNavStartW8Time,
        faceLyrNavStartW8Time;

    // -- how she moves once she is there

    public float navAgentSpeedOnReachNavigationPoint = 1,
        animationSpeedOnReachNavigationPoint = 1;
    public Enemy_States animationOnReachNavigationPoint;
    public Enemy_Hold_Item_WithTwoHands enemyHoldItemsTwoHandsOnNavEnd;
    public Enemy_Face_States faceAnimationOnEndNavigation;
    /// <summary>
    /// Independent of the weights for the way: if an arm layer is at 1 while she walks and should
    /// stay so, it must be 1 here too, or arriving sets it to 0.
    /// </summary>
    public float singleHandLyrWeightNavEnd,
        doubleHandLyrWeightNavEnd,
        leftHandLyrWeightNavEnd,
        faceLyrWeightNavEnd = 1;
    public float singleHandLyrNavEndW8Time,
        doubleHandLyrNavEndW8Time,
        leftHandLyrNavEndW8Time,
        faceLyrNavEndW8Time;

    /// <summary>Whether she looks out for the player on her way, and once she is there.</summary>
    public bool shouldDetectOnStartNavigation,
        shouldDetectOnReachNavigationPoint;

    public bool shouldContinueMovementOnReachNavigation;

    // -- what the camera that follows her shows

    public bool shouldSecondaryCamIntelligentOnStart = true,
        shouldSecondaryCameraLargeOnStart;
    /// <summary>
    /// Act.Film sends field of view, angle and position together, so setting this alone still sends
    /// a zero angle and position.
    /// </summary>
    public float fieldOfViewOnStartNavigation = 43.5f;
    public Vector3 navigationStartCameraAngle,
        navigationStartCameraPosition;
    public bool shouldSecondaryCamIntelligentOnReach = true,
        shouldSecondaryCameraLargeOnReach,
        shouldSecondaryCameraSmallOnReach;
    public float fieldOfViewOnReachDistractPoint = 43.5f;
    public Vector3 navigationEndCameraAngle,
        navigationEndCameraPosition;
    public bool shouldPan;
    public float delayBeforePan,
        timeToPan = 2;
    /// <summary>
    /// Not part of the Act that AtThePlace builds, so Act.Film sends only the angle and position
    /// that come before the pan.
    /// </summary>
    public Vector3 navigationEndCameraPanAngle,
        navigationEndCameraPanPosition;

    // -- what she says

    public float waitToPlayStartDialogue;
    /// <summary>
    /// The Act carries the clip and its delay but not this flag, so code that needs it must read it
    /// from the place itself.
    /// </summary>
    public bool isStartDialogueInLoop;
    public AudioClip? startDialogue;
    public float waitToPlayEndDialogue;
    public bool isEndDialogueInLoop;
    public AudioClip? endDialogue;

    /// <summary>Switched on the moment she arrives, so that its first shot is the first thing the player sees.</summary>
    public Punchline? punchline;

    // -- how her arrival ends the level

    public bool shouldLevelComplete;
    public float waitToCompleteLevel;
    public bool shouldLevelFail;
    public float waitToFailLevel;
    public LevelFailCase failCase;

    // -- things that appear and disappear

    public List<SceneObject?> objectsToEnableOnNavStart = [],
        objectsToDisableOnNavStart = [];
    public List<float> timeForEnableObjectsOnNavStart = [],
        timeForDisableObjectsOnNavStart = [];
    /// <summary>
    /// These become Usable and Useless in the Act, which Act.SwitchThings leaves alone; it handles
    /// only the objects and what she holds.
    /// </summary>
    public List<InteractableItem?> itemsToEnableInteractionOnNavStart = [],
        itemsToDisableInteractionOnNavStart = [];
    public List<float> timeForEnableInteractionOnNavStart = [],
        timeForDisableInteractionOnNavStart = [];
    public List<InteractableItem?> itemsToEnableInteractionOnNavEnd = [],
        itemsToDisableInteractionOnNavEnd = [];
    public List<float> timeForEnableInteractionOnNavEnd = [],
        timeForDisableInteractionOnNavEnd = [];
    /// <summary>
    /// Arriving undoes nothing from the lists for the way. An object shown when she set out stays
    /// until a list here, or other code, hides it.
    /// </summary>
    public List<SceneObject?> objectsToEnableOnNavEnd = [],
        objectsToDisableOnNavEnd = [];
    public List<float> timeForEnableObjectsOnNavEnd = [],
        timeForDisableObjectsOnNavEnd = [];
    /// <summary>
    /// These are kinds of item, not scene objects. Act.SwitchHeld looks up the object for each
    /// through her AnimationEvents and does nothing if she has none. DistractStart first empties
    /// her hands, so whatever she should carry to a call has to be switched on again.
    /// </summary>
    public List<EnemyHoldingItems> enemyObjectsToEnableOnNavStart = [],
        enemyObjectsToDisableOnNavStart = [];
    public List<float> timeForEnableEnemyObjectsOnNavStart = [],
        timeForDisableEnemyObjectsOnNavStart = [];
    public List<EnemyHoldingItems> enemyObjectsToEnableOnNavEnd = [],
        enemyObjectsToDisableOnNavEnd = [];
    public List<float> timeForEnableEnemyObjectsOnNavEnd = [],
        timeForDisableEnemyObjectsOnNavEnd = [];

    /// <summary>
    /// Switches the object off first because setting an active object to active changes nothing.
    /// Going through off makes it start afresh even if it was already on. A place without a
    /// punchline is left as it is.
    /// </summary>
    internal void BeginPunchline()
    {
        if (!punchline.Exists())
            return;
        punchline.Object.Active = false;
        punchline.Object.Active = true;
    }

    /// <summary>
    /// Built anew at each reading, so it shows the fields as they are now. WayPointMovement.Hurry
    /// relies on this: with a walking speed of 2 and a needed pace of 3, it sets
    /// animationSpeedToStartNavigation to 3 / 2 = 1.5 and reads this again to apply it. The lists
    /// are shared with the place, not copied.
    /// </summary>
    internal Act OnTheWay =>
        new()
        {
            State = animationOnStartNavigation,
            Speed = animationSpeedToStartNavigation,
            Face = faceAnimationOnStartNavigation,
            Hands = enemyHoldItemsTwoHandsOnNavStart,
            OneArm = (singleHandLyrWeightNavStart, singleHandLyrNavStartW8Time),
            TwoArms = (doubleHandLyrWeightNavStart, doubleHandLyrNavStartW8Time),
            LeftArm = (leftHandLyrWeightNavStart, leftHandLyrNavStartW8Time),
            FaceLayer = (faceLyrWeightNavStart, faceLyrNavStartW8Time),
            Camera = (navigationStartCameraAngle, navigationStartCameraPosition, fieldOfViewOnStartNavigation),
            Line = startDialogue,
            LineAfter = waitToPlayStartDialogue,
            Shown = (objectsToEnableOnNavStart, timeForEnableObjectsOnNavStart),
            Hidden = (objectsToDisableOnNavStart, timeForDisableObjectsOnNavStart),
            Usable = (itemsToEnableInteractionOnNavStart, timeForEnableInteractionOnNavStart),
            Useless = (itemsToDisableInteractionOnNavStart, timeForDisableInteractionOnNavStart),
            Taken = (enemyObjectsToEnableOnNavStart, timeForEnableEnemyObjectsOnNavStart),
            PutAway = (enemyObjectsToDisableOnNavStart, timeForDisableEnemyObjectsOnNavStart),
        };

    /// <summary>
    /// Must fill the same members as OnTheWay. A pair left out would hold null lists, and
    /// Act.SwitchHeld, for one, calls ConvertAll on Taken.Things and PutAway.Things without a
    /// check.
    /// </summary>
    internal Act AtThePlace =>
        new()
        {
            State = animationOnReachNavigationPoint,
            Speed = animationSpeedOnReachNavigationPoint,
            Face = faceAnimationOnEndNavigation,
            Hands = enemyHoldItemsTwoHandsOnNavEnd,
            OneArm = (singleHandLyrWeightNavEnd, singleHandLyrNavEndW8Time),
            TwoArms = (doubleHandLyrWeightNavEnd, doubleHandLyrNavEndW8Time),
            LeftArm = (leftHandLyrWeightNavEnd, leftHandLyrNavEndW8Time),
            FaceLayer = (faceLyrWeightNavEnd, faceLyrNavEndW8Time),
            Camera = (navigationEndCameraAngle, navigationEndCameraPosition, fieldOfViewOnReachDistractPoint),
            Line = endDialogue,
            LineAfter = waitToPlayEndDialogue,
            Shown = (objectsToEnableOnNavEnd, timeForEnableObjectsOnNavEnd),
            Hidden = (objectsToDisableOnNavEnd, timeForDisableObjectsOnNavEnd),
            Usable = (itemsToEnableInteractionOnNavEnd, timeForEnableInteractionOnNavEnd),
            Useless = (itemsToDisableInteractionOnNavEnd, timeForDisableInteractionOnNavEnd),
            Taken = (enemyObjectsToEnableOnNavEnd, timeForEnableEnemyObjectsOnNavEnd),
            PutAway = (enemyObjectsToDisableOnNavEnd, timeForDisableEnemyObjectsOnNavEnd),
        };
}
