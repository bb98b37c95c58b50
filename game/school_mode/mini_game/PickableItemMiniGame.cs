using static badStundent.InSchool;
using static PickableTypes;

namespace badStundent;

/// <summary>
/// Something that is thrown or shot at the teacher in the mini game. A hit moves her temper meter,
/// and the kind of item decides what happens to her.
/// </summary>
public class PickableItemMiniGame : Component
{
    /// <summary>The sound and effect of each kind of item. Items that aren't listed only make her angry.</summary>
    // csharpier-ignore
    static readonly Dictionary<PickableTypes, (Func<AudioClip?> Sound, Action<AiLocomotion> On)> effects = new()
    {
        [DiscoBall]         = (() => Board.hitSound,        she => { PickableItem.Distract(she, disco: true); Hub.MakeKidsDance(); }),
        [Beehive]           = (() => Board.hitSound,        she => PickableItem.Distract(she, disco: false)),
        [WaterBottle]       = (() => Board.kidWaterSplashSound, she => { she.MakeTeacherSlip(); Hub.SpillWater(she.Position); }),
        [Ketchup]           = (() => Board.ketchupHitSound, she => she.PlayDameVorlaKetchupHitReaction()),
        [Plunger]           = (() => Board.plungerHitSound, she => she.PlayDameVorlaPlungerReaction()),
        [FartBomb]          = (() => Board.hitSound,        she => she.PlayDameVorlaFartLaunch()),
        [Cake]              = (() => Board.hitSound,        she => she.PlayDameVorlaCakeHitReaction()),
        [Iron]              = (() => Board.hitSound,        she => she.PlayDameVorlaIronHitReaction()),
        [ChalkPowder]       = (() => Board.hitSound,        she => she.PlayDameVorlaSneezeReaction()),
        [Banana]            = (() => Board.ketchupHitSound, she => she.MakeDameVorlaBananaSlipping()),
        [ShrinkGunBullet]   = (() => Board.hitSound,        she => she.Shrink()),
        [ElectricGunBullet] = (() => Board.hitSound,        she => she.ElectrocuteDameVorla()),
        [NerfGunBullet]     = (() => null,                  Dart),
        [SlapGlove]         = (() => Board.hitSound,        she => she.PlayDameVorlaStickSlapReaction()),
    };

    /// <summary>The number of the angry reaction that keeps her face up, so that the darts sticking to it can be seen.</summary>
    const int DartedReaction = 2;

    public PickableTypes kind;
    public string nameForLog = "";
    public float damageAmount;

    /// <summary>The zone in which the player can pick the thing up; null for what a toy gun shoots.</summary>
    public PickableItemNew? pickableItemNew;
    public bool isThrownByPlayer;

    /// <summary>Whether the player has to watch an ad to take the item from a desk.</summary>
    public bool isRadObject = true;

    /// <summary>Whether a hit gets a close-up. His very first throw does, whatever the item.</summary>
    public bool IsWorthALook => effects.ContainsKey(kind) || ConstantDivadizediGame.hitted;

    protected override void Collided(Collision collision)
    {
        var other = collision.Other;
        if (other.Tag == PlayerTag)
            return;

        if (other.Tag == TeacherTag && isThrownByPlayer)
            Hit(collision.Point);
        else if (kind == Cake && isThrownByPlayer && !IsBossFight)
            Splash(collision.Point + collision.Normal * 0.1f);
        if (IsBossFight && other.Tag is TeacherTag or FloorTag)
            Later(nameof(ReturnToPos), 0);
        // A bottle that hits something else first and then bounces into her still counts as a hit.
        isThrownByPlayer &= kind == WaterBottle && other.Tag != TeacherTag;
    }

    void Hit(Vector3 at)
    {
        Teacher.cloudVFX?.Position = at + Vector3.UnitY * 0.1f;
        Teacher.cloudVFX.Flash();
        Get<HitBurst>()!.GoOff(Hub.teacher, at);
        Teacher.isHitByObjectByPlayer = Hub.hitByPlayer = true;
        if (IsBossFight)
        {
            Ui.temper.DamageAIBossMode(damageAmount);
            Anger(Teacher.PlayDameVorlaHitBossMode);
            return;
        }

        Teacher.Get<AIConeDetection>()!.DetectObjects();
        Ui.temper.DamageAi(damageAmount);
        Later(nameof(Disable), 0);
        if (effects.TryGetValue(kind, out var effect))
        {
            Board.PlayAudioClip(effect.Sound());
            effect.On(Teacher);
        }
        else
            Anger(() => Teacher.DistractedDameVorlaByPropSound(false, false));
        if (IsWorthALook)
            Hub.closeUp.Of(Hub.teacher);
    }

    /// <summary>Makes a cake splash even if it misses her, instead of leaving it whole on the floor.</summary>
    void Splash(Vector3 at)
    {
        Get<HitBurst>()!.GoOff(at);
        Board.PlayAudioClip(Board.hitSound);
        Later(nameof(Disable), 0);
    }

    static void Dart(AiLocomotion she)
    {
        var darts = she.teacherAnimHandler.darts!;
        var stuck = darts.Active ? darts.Children.Count(dart => dart.Active) : 0;
        Anger(() => she.DistractedDameVorlaByPropSound(false, false));
        she.animator.Set("AngryReaction", DartedReaction);
        foreach (var (number, dart) in darts.Children.Index())
            dart.Active = number <= stuck;
        she.teacherAnimHandler.Show(darts);
    }

    static void Anger(Action react)
    {
        Board.PlayAudioClip(Board.hitSound);
        react();
        Teacher.PlayHitAudio();
        Hub.Run(PickableItem.Anger());
    }

    void ReturnToPos() => pickableItemNew?.ReturnToPos();

    public void Disable() => Object.Active = false;
}
