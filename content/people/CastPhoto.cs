using static EnemyHoldingItems;

namespace Content.People;

/// <summary>Everybody together in her living room: to judge them in the light of the house.</summary>
static class CastPhoto
{
    [Scene("CastPhoto")]
    static IEnumerable<SceneObject> Photo() =>
    [
        Resources.Get<SceneObject>("House")!.Copy(),
        Shown("Vorla", "yell", 2.6f, 19.1f, 160),
        Shown("Jory", "child_laugh", 1.3f, 17.6f, 150),
        Shown("Welna", "child_cheer", 4.2f, 17.9f, 200),
        Shown("Pudrick", "pudrick_alert", 4.9f, 19.6f, 215),
        Shown("Cat", "cat_idle", 3.5f, 17.3f, 190),
        Shown("Dog", "dog_idle", 2.2f, 17.2f, 130),
    ];

    /// <summary>How things sit in her hands and on her head while she uses them.</summary>
    [Scene("HeldThings")]
    static IEnumerable<SceneObject> Held()
    {
        var place = 0;
        foreach (var (thing, clip) in ((EnemyHoldingItems, string)[])
        [
            (newsPaper, "paper"), (OpenBook, "read"), (CupInHand, "tea"), (CupInHand, "tea_sip"), (CellPhone, "phone"), (Spoon, "stir"),
            (HairBrush, "brush"), (MakeUpStick, "lipstick"), (DustingCloth, "dust"), (bowlWithCereals, "got_both"), (CakePiece, "chew"), (FireExtinguisher, "hose"),
            (IceBucket, "got"), (BeeHive, "got"), (Champaign, "vain"), (Gun, "got"), (StarsOnHead, "k_daze"), (TearsInEyes, "tv_sad2"),
            (SmokeFromEars, "fume"), (SnoringParticles, "nap2"), (spiderOnFace, "shock_still"), (BeesAroundFace, "flail"), (FaceMask, "smug"), (BearTrapInFoot, "hop"),
            (ElectricEffectOnBody, "zap"), (LeftShoeIceSki, "skid"), (mouseTrap, "ow_hand"), (ChampaignCorkWithCover, "got"), (Sweat, "freeze"), (pin, "got"),
        ])
        {
            var she = Shown("Vorla", clip, place % 10 * 1.3f, place++ / 10 * 3, 0);
            var held = Resources.Get<SceneObject>($"EnemyHandsItems/{thing}")!.Copy();
            var sits = held.Get<EnemyHandObject>()!;
            held.SetParent(she.Child(Bones[(int)sits.bodyPartToAttachWith]), keepWorldPose: false);
            sits.Initialize();
            yield return she;
        }
    }

    static readonly string[] Bones = ["LeftHand", "RightHand", "FaceFront", "Head", "FootRight", "FootLeft", "Torso", "Spine", "SpineMiddle"];

    static SceneObject Shown(string who, string clip, float x, float z, float yaw)
    {
        var shown = Resources.Get<SceneObject>("People/" + who)!.Copy();
        (shown.Position, shown.Rotation) = (new(x, 0, z), Turn.Yaw(yaw));
        shown.Get<Animator>()!.Rules = AnimatorRules.Of(Cast.Moves.Clip(clip));
        return shown;
    }
}
