using static CentralVariables;

/// <summary>A gift box. When the thief takes it, it hops into his arms, and the exits open. He can carry only one.</summary>
public class InteractableMultiplayer : Component
{
    /// <summary>The box's number, from 1 to 3.</summary>
    public int ObjectID;

    public bool showLevelComplete;

    /// <summary>The part that flies into the thief's arms.</summary>
    [Required]
    public SceneObject mObject = null!;

    public SceneObject? interactionBtn;

    [Required]
    public Collider objCol = null!;

    public Label? AssistantText;

    /// <summary>True while the thief is looking at the box, so that the use button takes it.</summary>
    [Fresh]
    public bool alreadyDetected;

    static GameManagerMultiplayer Match => GameManagerMultiplayer.Instance!;

    public void GiftBoxDetected(bool isDetected)
    {
        if (isDetected == alreadyDetected)
            return;
        alreadyDetected = isDetected;
        mObject.InChildren<Model>()!.Highlight = isDetected ? Color.White : Color.Clear;
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER_CAM || GAME_MODE != MP_MODE.Theif)
            return;
        guide?.Stop();
        guide = Run(Guides(other.Object));
    }

    /// In metres. A thief who is nearer than `Beside` but not in the box's room is told to look for the door, because the radar seems
    /// to lead him into the wall. The messages end when he is farther away than `Elsewhere`.
    const float Beside = 2.5f,
        Elsewhere = 5;

    Routine? guide;

    IEnumerator<Wait> Guides(SceneObject eye)
    {
        for (var isHere = true; isHere && !Constant.IsGiftBoxAlreadyCollected; )
        {
            var (away, sharesRoom) = (Vector3.Distance(eye.Position, Position), SharesRoomWith(eye));
            // The thief isn't beside the box if he is right below it, on the next floor down.
            var isBeside = away < Beside && eye.Position.Y > Position.Y;
            if (!Match.mUIControllerMultiplayer.HasNewsForThief)
                AssistantText?.Text =
                    sharesRoom ? "Collect the gift box."
                    : isBeside ? "Behind this wall! Find the door."
                    : MultiplayerUIController.ThiefsTask;
            isHere = sharesRoom || away < Elsewhere;
            yield return Wait.Seconds(0.3f);
        }
    }

    public bool SharesRoomWith(SceneObject eye) => Room.At(Position + Vector3.UnitY) == Room.At(eye.Position);

    public void onCollection()
    {
        interactionBtn.Switch(false);
        if (Constant.IsGiftBoxAlreadyCollected || Match.isLevelComplete)
            return;
        Constant.IsGiftBoxAlreadyCollected = true;
        Run(Collect());
    }

    IEnumerator<Wait> Collect()
    {
        if (ObjectID is >= 1 and <= 3)
            Constant.LogDesignEvent($"Multiplayer:{ObjectID}_GiftboxCollected:{Constant.GiftBoxLocationIndex[0]}");
        objCol.Enabled = false;
        Match.ObjectStolen();
        Tween.Height(mObject, mObject.Position.Y + 0.5f, new() { Time = 0.5f });
        yield return Wait.Seconds(0.5f);
        // Fixes the box to the thief's camera; otherwise it would be left behind.
        mObject.SetParent(Match.myCam.Object);
        Tween.Move(mObject, ControlsAdapter.BeforeHisEyes, new() { Time = 0.5f, Local = true });
        Tween.Rotate(mObject, Vector3.Zero, new() { Time = 0.5f, Local = true });
        Tween.Scale(mObject, new(0.6f), new() { Time = 0.5f });
        CommonMethods.Call_RPC(Get<NetworkView>()!, nameof(ObjectCollected), Recipients.Others);
        yield return Wait.Seconds(1);
        if (!Match.isLevelComplete)
            Carry();
    }

    void Carry()
    {
        AssistantText?.Text = MultiplayerUIController.ThiefsTask;
        Tutorial_Step = MP_TS.Escape;
        Match.mUIControllerMultiplayer.Caution.Active = true;
        GiftBoxDetected(false);
        var thief = Match.mControlsAdapter!.mAnimController;
        thief.setAnim((int)AnimController.AnimState.DOUBLE_HANDED);
        thief.setHandAnim(true);
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.CARD_COLLECTION);
        if (showLevelComplete)
            HUD.Instance!.ShowLevelWin();
        foreach (var box in Match.mLevelDataMultiplayer.mCollectable)
            box.Active = false;
    }

    [Remote]
    public void ObjectCollected()
    {
        if (GAME_MODE != MP_MODE.Neighbor)
            return;
        Object.Active = false;
        AssistantText?.Text = "The thief has a gift box. Block the way out!";
        Match.ObjectStolen();
    }
}
