using static InLevel;

/// <summary>A place where the player sets a prank with one tap, if he has found the right thing.
/// In the lesson on keys, his view is first turned to the place.</summary>
public abstract class PrankSpot : Interactable
{
    protected const int NoKey = -1;

    const float WalkingPace = 3;

    /// <summary>The ID of the key that the player must have, or -1 for none.</summary>
    public int DependencyObjectId;

    /// <summary>The player's camera, once it has come near.</summary>
    public SceneObject? camObj;
    public NeighbourController? neighbor;

    protected override void OnStart()
    {
        base.OnStart();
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
            Tween.Rotate(camObj.Parent ?? camObj, Turn.Angles(Turn.Towards(Position - camObj.Position)));
            Later(nameof(OnRotateComplete), 0.5f);
        }
        Approached();
    }

    public virtual void OnRotateComplete() => Offer(true);

    protected virtual void Approached() { }

    /// <summary>Returns whether the prank can be set now. A prank that needs no key can be set again and again.</summary>
    protected bool CanSet(bool isSet) => DependencyObjectId == NoKey || !isSet && gameManager?.hasKey(DependencyObjectId) == true;

    protected static void LetHimWalk() => SetPace(WalkingPace);

    /// <summary>Permanently hides the button, together with the panel that it is on.</summary>
    protected void Withdraw()
    {
        interactionBtn.Switch(false);
        interactionBtn?.Parent.Switch(false);
        SwitchCollider(false);
    }

    static void SetPace(float metresPerSecond)
    {
        Player.controller3DExample.movementSpeed = metresPerSecond;
    }
}
