/// <summary>A chair, a couch, a wall: a place on which the player sets his prank with a tap, if he has what it takes.</summary>
public class ChairWithPin : Interactable
{
    /// <summary>The key he must have, -1 for none.</summary>
    public int DependencyObjectId;

    public bool pinPlaced;
    public SceneObject? camObj,
        hideBackTutorial,
        backwardArrows,
        ForwardArrows,
        blanketObject;
    public NeighbourController? neighbor;
    public SceneObject? vandalizeEffect;
    public WayPoint? DestinationWaypoint;
    public HUD? mHud;
    public SceneObject? player;

    protected override void OnStart()
    {
        base.OnStart();
        mHud = LevelEnd.Hud;
        player = World.WithTag(Constant.TAG.PLAYER_CAM);
        neighbor = World.WithTag(Constant.TAG.ENEMY)?.Get<NeighbourController>();
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER_CAM)
            return;
        camObj = other.Object;
        if (PreferenceManager.getKeyTutorialValue() != 0)
            OnRotateComplete();
        else
        {
            SetPace(0);
            Tween.Rotate(camObj, Turn.Angles(Turn.Towards(Position - camObj.Position)));
            Later(nameof(OnRotateComplete), 0.5f);
        }
        if (Constant.currentEpisode == 1 && Constant.CurrLevel == 1)
            World.WithTag("Hint")?.Get<HintManager>()?.UpdateHint();
    }

    public void OnRotateComplete()
    {
        Logger.Log("Overided called");
        if (!interactionBtn.Exists())
            return;
        interactionBtn.Active = true;
        if (interactionBtn.Get<Button>() is not { } button)
            return;
        button.OnClick.RemoveListener(OnInteraction);
        button.OnClick.AddListener(OnInteraction);
    }

    public override void OnInteraction()
    {
        if (DependencyObjectId != -1 && (pinPlaced || gameManager?.hasKey(DependencyObjectId) != true))
            return;
        base.OnInteraction();
        SetPace(3);
        pinPlaced = true;
        if (Constant.CurrLevel == 1)
        {
            Later(nameof(RotateObject), 1.2f);
            Constant.LogDesignEvent("Tutorial:Step5");
            if (DestinationWaypoint.Exists())
                foreach (var place in neighbor?.wayPointMovement?.wayPointsData ?? [])
                    if (place?.Get<BoxCollider>() is { } volume)
                        volume.Enabled = true;
        }
        else
            gameManager?.hintManager?.UpdateHint();
        if (Constant.CurrLevel == 8)
            Show(vandalizeEffect, true);
    }

    public void RotateObject()
    {
        gameManager?.hintManager?.UpdateHint();
        if (Constant.CurrLevel == 1)
        {
            Show(backwardArrows, true);
            Show(ForwardArrows, false);
            Show(hideBackTutorial, true);
        }
        else if (Constant.CurrLevel == 3)
            Show(blanketObject, true);
    }

    static void SetPace(float metresPerSecond)
    {
        if (GameManager.Instance?.playerController?.controller3DExample is { } legs)
            legs.movementSpeed = metresPerSecond;
    }

    static void Show(SceneObject? what, bool on)
    {
        if (what.Exists())
            what.Active = on;
    }
}
