/// <summary>What the teacher holds for a while, and then drops or flings away.</summary>
public partial class TeaserAnimationEvents
{
    /// <summary>Templates. Each has the position and rotation that it needs in her hand.</summary>
    [Required]
    public SceneObject MirrorObject = null!,
        GiftBoxObject = null!,
        HoneyBeeObject = null!,
        RightHandObject = null!,
        LeftHandObject = null!;

    [Required]
    public SceneObject BeeHiveParent = null!,
        GiftBoxParent = null!,
        LeftHand = null!,
        BoxCoverTransformInLeftHand = null!;

    SceneObject? MirrorInHand,
        GiftBoxInHand,
        CoverInLeftHand,
        HoneyBeeHive,
        PropInRightHand,
        PropInLeftHand;

    Vector3 coverOnBox;

    // -- the mirror

    public void EnableMirrorInHand() => MirrorInHand = MirrorObject.Clone(BeeHiveParent);

    public void EnableGrvityOfMirror()
    {
        Drop(MirrorInHand);
        Later(nameof(DisableMirror), 2);
    }

    public void DisableMirror() => MirrorInHand?.Destroy();

    // -- the gift

    public void EnableGiftBoxInHand() => GiftBoxInHand = GiftBoxObject.Clone(GiftBoxParent);

    public void OpenCoverOfGiftBox()
    {
        CoverInLeftHand = GiftBoxInHand!.Child(0);
        coverOnBox = CoverInLeftHand.LocalPosition;
        CoverInLeftHand.MoveTo(BoxCoverTransformInLeftHand.Position, BoxCoverTransformInLeftHand.Rotation);
        CoverInLeftHand.SetParent(LeftHand);
    }

    /// <summary>She shuts the gift box again, as if that would help against the boxing glove inside.</summary>
    public void ShutCoverOfGiftBox()
    {
        CoverInLeftHand!.SetParent(GiftBoxInHand);
        CoverInLeftHand.LocalPosition = coverOnBox;
        CoverInLeftHand.LocalRotation = Quaternion.Identity;
    }

    /// <summary>The boxing glove shoots out of the gift box, and takes the lid with it.</summary>
    public void LoseCoverOfGiftBox() => CoverInLeftHand?.Destroy();

    public void PunchOfGiftBox() => SwellGlove(2.8f);

    /// <summary>The glove pulls back, and waits for her to look again.</summary>
    public void PullBackGloveOfGiftBox() => SwellGlove(1);

    void SwellGlove(float size)
    {
        var glove = GiftBoxInHand!.Child(0);
        Tween.Scale(glove, new(size), new() { Time = 0.1f, Ease = Ease.InOutElastic });
    }

    public void EnableGrvityOfGiftBox()
    {
        Drop(GiftBoxInHand);
        Drop(CoverInLeftHand);
    }

    public void DestroyGiftBoxInHand()
    {
        GiftBoxInHand?.Destroy();
        CoverInLeftHand?.Destroy();
        PunchEffect.Active = false;
    }

    // -- her tea, and the hive that takes its place

    public void InstantiateObjectInRightHand() => PropInRightHand = RightHandObject.Clone(BeeHiveParent);

    public void InstantiateObjectInLeftHand() => PropInLeftHand = LeftHandObject.Clone(LeftHand);

    public void AddForceOnRightHandProps() => Drop(PropInRightHand, new(-100, 80, 15));

    public void AddForceOnLeftHandProps() => Drop(PropInLeftHand, new(100, 40, 30));

    public void EnableHoneyBeeHiveInHand() => HoneyBeeHive = HoneyBeeObject.Clone(BeeHiveParent);

    public void ThrowHoneyBeeHiveFromHand() => Drop(HoneyBeeHive);

    public void DestroyHandObjectsAndHive()
    {
        PropInRightHand?.Destroy();
        PropInLeftHand?.Destroy();
        HoneyBeeHive?.Destroy();
    }

    static void Drop(SceneObject? held, Vector3 force = default)
    {
        if (!held.Exists())
            return;
        held.Detach();
        var body = held.Get<Body>()!;
        body.IsFixed = false;
        body.Push(force);
        body.Spin = new(0, 0, -force.X / 12);
    }
}
