/// <summary>A place for a prank, such as a chair, a couch or a wall. If the player has the right thing, a tap sets the prank.</summary>
public class ChairWithPin : PrankSpot
{
    public bool pinPlaced;
    public SceneObject? hideBackTutorial,
        backwardArrows,
        ForwardArrows,
        blanketObject;
    public SceneObject? vandalizeEffect;
    public WayPoint? DestinationWaypoint;
    public HUD? mHud;
    public SceneObject? player;

    protected override void OnStart()
    {
        base.OnStart();
        mHud = HUD.Instance;
        player = World.WithTag(Constant.TAG.PLAYER_CAM);
    }

    protected override void Approached()
    {
        // Coming near refreshes the hint only in level 1 of episode 1; elsewhere it changes once
        // the prank is set.
        if (Constant.currentEpisode == 1 && Constant.CurrLevel == 1)
            UpdateHint();
    }

    public override void OnRotateComplete()
    {
        Logger.Log("Overided called");
        base.OnRotateComplete();
    }

    public override void OnInteraction()
    {
        // pinPlaced becomes true only past this test and is not reset in this class.
        if (!CanSet(pinPlaced))
            return;
        base.OnInteraction();
        LetHimWalk();
        pinPlaced = true;
        if (Constant.CurrLevel == 1)
        {
            // Level 1 holds the hint back for 1.2 seconds and lets RotateObject change it together
            // with the tutorial arrows; the other levels update it at once.
            Later(nameof(RotateObject), 1.2f);
            Constant.LogDesignEvent("Tutorial:Step5");
            // DestinationWaypoint is only a condition here: the colliders switched on are those of
            // her whole route. Without a neighbor the list is empty and the loop does nothing.
            if (DestinationWaypoint.Exists())
                foreach (var place in neighbor?.wayPointMovement.wayPointsData ?? [])
                    place?.Get<BoxCollider>()?.Enabled = true;
        }
        else
            UpdateHint();
        if (Constant.CurrLevel == 8)
            vandalizeEffect.Switch(true);
    }

    public void RotateObject()
    {
        UpdateHint();
        if (Constant.CurrLevel == 1)
        {
            // The arrows change over to point the player back.
            backwardArrows.Switch(true);
            ForwardArrows.Switch(false);
            hideBackTutorial.Switch(true);
        }
        else if (Constant.CurrLevel == 3)
            blanketObject.Switch(true);
    }
}
