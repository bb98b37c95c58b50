namespace Gloomhall_5;

/// <summary>How the teacher behaves when she notices a thing that the player laid down:
/// she walks up, and then falls for it (encounter) or sees through it (dodge).</summary>
/// <remarks>This is on a child of the thing. The child is switched off while the thing is carried.
/// Each list of things comes with a list of delays in seconds.</remarks>
public class EnemyObserveableItem : Item
{
    public bool shouldDisableHud;

    /// <summary>How many seconds she stays at the thing if she falls for it, and if she doesn't.</summary>
    public float waitTimeOnEncounterWithMe,
        waitTimeDodgeMe;

    // -- how she moves on her way to the thing

    public float navAgentSpeedToStartNavigation = 1,
        animationSpeedToStartNavigation = 1;
    public Enemy_States animationOnStartNavigation;

    // -- how she moves once she is there

    public float navAgentSpeedOnReachPointAndEncounterItem = 1,
        animationSpeedOnReachPointAndEncounterItem = 1;
    public Enemy_States animationOnReachPointAndEncounterItem;
    public float navAgentSpeedOnReachPointAndDodgeItem = 1,
        animationSpeedOnReachPointAndDodgeItem = 1;
    public Enemy_States animationOnReachPointAndDodgeItem;

    /// <summary>Whether she looks out for the player on the way, and once she is there.</summary>
    public bool shouldDetectOnStartNavigation,
        shouldDetectOnReachNavigationPoint;

    /// <summary>Whether she walks on as soon as she has reached the thing.</summary>
    public bool shouldContinueMovementOnReachNavigation;

    // -- how the small picture on the HUD shows her

    public bool shouldSecondaryCameraLargeOnStart;
    public float fieldOfViewOnStartNavigation = 43.5f;
    public Vector3 navigationStartCameraAngle,
        navigationStartCameraPosition;
    public bool shouldCameraLargeOnNavEndAndEncounterItem;
    public float fieldOfViewOnNavEndAndEncounterItem = 43.5f;
    public Vector3 cameraAngleOnNavEndAndEncounterItem,
        cameraPositionOnNavEndAndEncounterItem;
    public bool shouldCameraLargeOnNavEndAndDodgeItem;
    public float fieldOfViewOnNavEndAndDodgeItem = 43.5f;
    public Vector3 cameraAngleOnNavEndAndDodgeItem,
        cameraPositionOnNavEndAndDodgeItem;

    // -- what she says

    public float waitToPlayStartDialogue,
        waitToPlayEndDialogueOnEncounter,
        waitToPlayEndDialogueOnDodge;
    public bool isStartDialogueInLoop,
        isEndDialogueInLoopOnEncounter,
        isEndDialogueInLoopOnDodge;
    public AudioClip? startDialogue,
        endDialogueOnEncounter,
        endDialogueOnDodge;

    // -- things that appear and disappear

    public List<SceneObject?> objectsToEnableOnNavStart = [],
        objectsToDisableOnNavStart = [];
    public List<float> timeForEnableObjectsOnNavStart = [],
        timeForDisableObjectsOnNavStart = [];
    public List<SceneObject?> objectsToEnableOnEndAndEncounter = [],
        objectsToDisableOnEndAndEncounter = [];
    public List<float> timeForEnableObjectsOnEndAndEncounter = [],
        timeForDisableObjectsOnEndAndEncounter = [];
    public List<SceneObject?> objectsToEnableOnEndAndDodge = [],
        objectsToDisableOnEndAndDodge = [];
    public List<float> timeForEnableObjectsOnEndAndDodge = [],
        timeForDisableObjectsOnEndAndDodge = [];

    // -- things that appear and disappear in her hands

    public List<EnemyHoldingItems> enemyObjectsToEnableOnNavStart = [],
        enemyObjectsToDisableOnNavStart = [];
    public List<float> timeForEnableEnemyObjectsOnNavStart = [],
        timeForDisableEnemyObjectsOnNavStart = [];
    public List<EnemyHoldingItems> enemyObjectsToEnableOnEndAndEncounter = [],
        enemyObjectsToDisableOnEndAndEncounter = [];
    public List<float> timeForEnableEnemyObjectsOnEndAndEncounter = [],
        timeForDisableEnemyObjectsOnEndAndEncounter = [];
    public List<EnemyHoldingItems> enemyObjectsToEnableOnEndAndDodge = [],
        enemyObjectsToDisableOnEndAndDodge = [];
    public List<float> timeForEnableEnemyObjectsOnEndAndDodge = [],
        timeForDisableEnemyObjectsOnEndAndDodge = [];

    internal Act OnTheWay =>
        new()
        {
            State = animationOnStartNavigation,
            Speed = animationSpeedToStartNavigation,
            Camera = (navigationStartCameraAngle, navigationStartCameraPosition, fieldOfViewOnStartNavigation),
            Line = startDialogue,
            LineAfter = waitToPlayStartDialogue,
            Shown = (objectsToEnableOnNavStart, timeForEnableObjectsOnNavStart),
            Hidden = (objectsToDisableOnNavStart, timeForDisableObjectsOnNavStart),
            Taken = (enemyObjectsToEnableOnNavStart, timeForEnableEnemyObjectsOnNavStart),
            PutAway = (enemyObjectsToDisableOnNavStart, timeForDisableEnemyObjectsOnNavStart),
        };

    internal Act Encounter =>
        new()
        {
            State = animationOnReachPointAndEncounterItem,
            Speed = animationSpeedOnReachPointAndEncounterItem,
            Camera = (cameraAngleOnNavEndAndEncounterItem, cameraPositionOnNavEndAndEncounterItem, fieldOfViewOnNavEndAndEncounterItem),
            Line = endDialogueOnEncounter,
            LineAfter = waitToPlayEndDialogueOnEncounter,
            Shown = (objectsToEnableOnEndAndEncounter, timeForEnableObjectsOnEndAndEncounter),
            Hidden = (objectsToDisableOnEndAndEncounter, timeForDisableObjectsOnEndAndEncounter),
            Taken = (enemyObjectsToEnableOnEndAndEncounter, timeForEnableEnemyObjectsOnEndAndEncounter),
            PutAway = (enemyObjectsToDisableOnEndAndEncounter, timeForDisableEnemyObjectsOnEndAndEncounter),
        };

    internal Act Dodge =>
        new()
        {
            State = animationOnReachPointAndDodgeItem,
            Speed = animationSpeedOnReachPointAndDodgeItem,
            Camera = (cameraAngleOnNavEndAndDodgeItem, cameraPositionOnNavEndAndDodgeItem, fieldOfViewOnNavEndAndDodgeItem),
            Line = endDialogueOnDodge,
            LineAfter = waitToPlayEndDialogueOnDodge,
            Shown = (objectsToEnableOnEndAndDodge, timeForEnableObjectsOnEndAndDodge),
            Hidden = (objectsToDisableOnEndAndDodge, timeForDisableObjectsOnEndAndDodge),
            Taken = (enemyObjectsToEnableOnEndAndDodge, timeForEnableEnemyObjectsOnEndAndDodge),
            PutAway = (enemyObjectsToDisableOnEndAndDodge, timeForDisableEnemyObjectsOnEndAndDodge),
        };
}

/// <summary>How the teacher behaves at a bear trap.</summary>
public class Trap : EnemyObserveableItem;
