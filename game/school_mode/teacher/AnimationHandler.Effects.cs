/*
 * Shows, hides and voices what pranks do to the teacher, mostly at the call of her clips. Show and
 * Flash enter an effect in the set of shown effects, and ClearEffects switches off whatever is
 * entered there, together with the ear effects and the skeleton, which bypass the set.
 * AiLocomotion.DisableProps calls ClearEffects when a prank takes hold of her, when a counted run
 * ends and when her rounds start, so new effects have to be shown after that. Props and flags that
 * belong to AiLocomotion are reached through She.
 */
using static badStundent.InSchool;

namespace badStundent;

/// <summary>The effects and sounds of pranks on the teacher.</summary>
public partial class AnimationHandler
{
    // csharpier-ignore-start
    public SceneObject? Burger, BurgerVFX, Fire, BombEffect, BurgerEatEmoji, BurgerScaredEmoji, singed;
    public SceneObject? CakeObject, CakeSplatter, DizzyParticles, EyeStarParticle, LickSmugEmoji, flieseffect;
    public SceneObject? IronObj, IronFootObj, InjuredEmoji, ironMark, HitFaceVFX, FaceReformVFX, BangText;
    public SceneObject? balloon, puddle, waterSplashfx, waterCovering, peel, fallSmokeFx, fartFx, fartSmokeFx;
    /// <summary>
    /// handPrint and chalk, like peel above, have no method here: the reactions in AiLocomotion
    /// pass them to Show.
    /// </summary>
    public SceneObject? beehiveHair, peg, plungerOnDameVorlaFace, darts, handPrint, chalk, sneezePartcile, ketchupOnface, redAlertIcon, GroundHitParticles;

    /// <summary>
    /// Switched as whole lists and never entered in the set, so ClearEffects names them itself.
    /// </summary>
    public List<SceneObject> earsParticles = [], EarFog = [];

    public AudioClip? EatSound, BlastSound, BurgerScreamSound, BurgerSniffingSound, BurgerDrumSound, BurgerHitSound, BurgerFireSound;
    public AudioClip? IronHitSound, AfterIronHitSound, slipSound, fallSound, dizzySound, fartSound, fartFallSound;
    public AudioClip? ScreamSound, slapScreamSound, longScreamSound, screamDameVorla, bunnySound, cowGirlSound, TikTokGrannySound;
    public AudioClip? CakeHitSound, CakeDizzyAudio, CakeLickAudio, WinkEyeSound, AfterCakeHitSound, SuspenseSound, AfterLickSound;
    // csharpier-ignore-end

    public AudioClip[] gibberishSounds = [];

    /// <summary>
    /// An effect stays entered after its own method has hidden it, and showing it twice leaves one
    /// entry. ClearEffects may thus switch off something that is already off.
    /// </summary>
    readonly HashSet<SceneObject?> shown = [];

    public void ClearEffects()
    {
        // Nothing in this loop may call Show or Flash, because adding to a HashSet while it is
        // being enumerated makes the enumeration throw.
        foreach (var effect in shown)
            effect.Switch(false);
        shown.Clear();
        earsParticles.Switch(false);
        DeactiveKetchupFog();
        CurrentSelectonDeactive();
    }

    /// <summary>Shows an effect that disappears when the prank ends.</summary>
    public void Show(SceneObject? effect, bool on = true)
    {
        shown.Add(effect);
        effect.Switch(on);
    }

    void Flash(SceneObject? effect)
    {
        // Entered as well, so that a new prank can end a flash before it is over.
        shown.Add(effect);
        effect.Flash();
    }

    // -- effects, switched on and off by her clips

    public void ActiveKetchUpFog() => EarFog.Switch(true);

    public void DeactiveKetchupFog() => EarFog.Switch(false);

    public void EarsSmoke() => earsParticles.Switch(true);

    public void ActiveSneezeParticles() => Flash(sneezePartcile);

    public void DeactiveSneezeParticles() => sneezePartcile.Switch(false);

    /// <summary>
    /// Any value but 0 shows it. It bypasses the set because DisableProps has it in its own list.
    /// </summary>
    public void ToggleSneezeVfx(int i) => She.sneezeVfx.Switch(i != 0);

    public void StartFartEffect()
    {
        Show(fartFx);
        Show(fartSmokeFx);
    }

    /// <summary>
    /// Leaves fartSmokeFx on; DisableFallSmokeEffect or ClearEffects takes that away.
    /// </summary>
    public void EndFartEffect() => fartFx.Switch(false);

    public void EnableFallSmokeEffect() => Flash(fallSmokeFx);

    public void DisableFallSmokeEffect()
    {
        fallSmokeFx.Switch(false);
        fartSmokeFx.Switch(false);
    }

    /// <summary>
    /// Only ever hides the hair. HandBack calls it after every kind of reaction, whether or not a
    /// beehive was involved.
    /// </summary>
    public void ToggleHairsReverse() => beehiveHair.Switch(false);

    public void EnablePlunger() => Show(plungerOnDameVorlaFace);

    /// <summary>
    /// Only 1 shows the balloon; 0, 2 or any other number hides it.
    /// </summary>
    public void ShowBalloon(int status) => Show(balloon, status == 1);

    public void ActiveWaterSplash() => Flash(waterSplashfx);

    public void ShowPuddle() => Show(puddle);

    public void DeactiveWaterSplash() => waterSplashfx.Switch(false);

    public void SetWaterCoverStatus(int isToON)
    {
        // Unlike ShowBalloon, this ignores other numbers: 2 leaves the water as it is.
        if (isToON is 0 or 1)
            Show(waterCovering, isToON == 1);
    }

    public void DisableWaterCovering() => waterCovering.Switch(false);

    public void GroundHitAngryparticles() => Flash(GroundHitParticles);

    public void EnableDanceEmoji()
    {
        Show(BurgerEatEmoji);
        // isDancing makes OnFrame pause, and the agent halts. DisableDanceEmoji hides only the
        // emoji; the flag lasts until something like Hold or MovementStartAgain clears it.
        She.isDancing = She.NavAgent.IsStopped = true;
    }

    public void DisableDanceEmoji() => BurgerEatEmoji.Switch(false);

    public void EnableScaredEmoji() => Show(BurgerScaredEmoji);

    public void DisableScaredEmoji() => BurgerScaredEmoji.Switch(false);

    public void EnableBurger() => Show(Burger);

    public void DisableBurger()
    {
        Burger.Switch(false);
        BurgerVFX.Switch(false);
    }

    public void EnableBurgerParticle() => Show(BurgerVFX);

    public void EnableFire() => Show(Fire);

    public void DisableFire() => Fire.Switch(false);

    public void DisableEffect() => BombEffect.Switch(false);

    /// <summary>
    /// The trigger belongs to AiLocomotion but isn't in the list of DisableProps, so it depends on
    /// Show to be switched off with the rest.
    /// </summary>
    public void EnableTeacherSlapTrigger() => Show(She.teacherSlapTrigger);

    /// <summary>
    /// Needs no entry in the set, since DisableProps hides the chair itself.
    /// </summary>
    public void ActiveChair() => She.chair.Switch(true);

    public void DeactiveChair() => She.chair.Switch(false);

    public void currentSkeletonActive() => She.skeleton.Switch(true);

    public void CurrentSelectonDeactive() => She.skeleton.Switch(false);

    public void ActiveDizzyParticles() => Show(DizzyParticles);

    public void DeactiveDizzyParticles() => DizzyParticles.Switch(false);

    public void ActiveFlies() => Show(flieseffect);

    public void DeactiveFlies() => flieseffect.Switch(false);

    /// <summary>
    /// Ends the flies that LickFace let loose.
    /// </summary>
    public void Wink()
    {
        Flash(EyeStarParticle);
        DeactiveFlies();
    }

    public void LickFace()
    {
        ActiveFlies();
        DeactiveDizzyParticles();
    }

    public void EnableEmojiCake() => Show(LickSmugEmoji);

    public void DisableCake() => CakeObject.Switch(false);

    public void EnableIron() => Show(IronObj);

    public void DisableIron()
    {
        IronObj.Switch(false);
        // The mark outlasts the iron and stays until ClearEffects.
        Show(ironMark);
    }

    public void EnableFootIron() => Show(IronFootObj);

    public void DisableFootIron() => IronFootObj.Switch(false);

    /// <summary>
    /// First of three stages. The face is hit and the injured emoji appears; IronHitFoot replaces
    /// the emoji with BangText; FaceReform replaces the hit face and removes the text. Hiding
    /// FaceReformVFX here allows the stages to be repeated.
    /// </summary>
    public void IronHitFace()
    {
        Show(HitFaceVFX);
        Show(InjuredEmoji);
        FaceReformVFX.Switch(false);
    }

    public void IronHitFoot()
    {
        InjuredEmoji.Switch(false);
        Show(BangText);
    }

    public void FaceReform()
    {
        HitFaceVFX.Switch(false);
        Show(FaceReformVFX);
        BangText.Switch(false);
    }

    /// <summary>Puts a peg on her nose against the smell.</summary>
    public void PegsTheNose() => Show(peg);

    public void SetRedAlertIcon(int status) => Show(redAlertIcon, status == 1);

    // -- what sticks to her

    public void OnFaceHit() => Show(CakeSplatter);

    public void OnFaceKatchup() => Show(ketchupOnface);

    public void OnFaceCakeHit()
    {
        OnFaceHit();
        ActiveDizzyParticles();
    }

    public void EnableCake()
    {
        LickSmugEmoji.Switch(false);
        Show(CakeObject);
    }

    /// <summary>
    /// Removes cake and ketchup alike, so it serves whichever of them hit her.
    /// </summary>
    public void CakeAnimationEnd()
    {
        CakeSplatter.Switch(false);
        ketchupOnface.Switch(false);
    }

    public void EnableBurgerEffect()
    {
        DisableDanceEmoji();
        Flash(BombEffect);
        Singe();
    }

    /// <summary>
    /// Also ends the sparks of an electrocution. The singed look stays until ClearEffects.
    /// </summary>
    public void Singe()
    {
        She.electrocutedParticle.Switch(false);
        Show(singed);
    }

    /// <summary>
    /// Changes no materials: it hides what sticks to her face, and the scared emoji.
    /// </summary>
    public void EnableNormalMaterials()
    {
        CakeAnimationEnd();
        DisableScaredEmoji();
    }

    /// <summary>
    /// Clears the effects of every prank, not just those of the cake. ResetIronAnimation does the
    /// same.
    /// </summary>
    public void ResetCakeAnimation() => ClearEffects();

    public void ResetIronAnimation() => ClearEffects();

    // -- sounds

    public void SetFartSound(int stat) => Board.teacherHitAudioSrc.Play(stat == 0 ? null : fartSound);

    public void SetFallSound(int stat) => Board.teacherHitAudioSrc.Play(stat == 0 ? null : fartFallSound);

    /// <summary>
    /// Draws a new clip at each call, unless stat is 0, which passes null instead.
    /// </summary>
    public void SetGibberishSound(int stat) => She.PlayTeacherAudio(stat == 0 ? null : Chance.Of(gibberishSounds));

    public void PlayKidFartFall() => Board.teacherHitAudioSrc.Play(Board.hitSound);

    public void PlaySlippingSounds(int i)
    {
        // The slip goes through Board. The fall (2) and the dizziness (3) use her own source,
        // which Hold stops, and other numbers play nothing.
        if (i == 1)
            Board.PlayAudioClip(slipSound);
        else if (i is 2 or 3)
            She.PlayTeacherAudio(i == 2 ? fallSound : dizzySound);
    }

    public void PlayAngryShot() => Once(screamDameVorla);

    public void EnableBurgerDrumSound() => Once(BurgerDrumSound);

    public void BurgerHitSFX() => Once(BurgerHitSound);

    public void FireParticlesSFX() => Once(BurgerFireSound);

    /// <summary>
    /// Every number except 0, 1 and 2 means sniffing. The scream, number 2, is played at a fifth of
    /// the volume.
    /// </summary>
    public void BurgerEatSound(int i) =>
        Once(
            i switch
            {
                0 => EatSound,
                1 => BlastSound,
                2 => BurgerScreamSound,
                _ => BurgerSniffingSound,
            },
            i == 2 ? 0.2f : 1
        );

    public void CakeSound(int i)
    {
        // The order is a contract with the callers, who pass the index: 0 is the hit and 6 the
        // sound after the lick. An index such as -1 or 7 gives null, as does an unassigned clip,
        // and then nothing is played.
        AudioClip?[] sounds = [CakeHitSound, CakeDizzyAudio, CakeLickAudio, WinkEyeSound, AfterCakeHitSound, SuspenseSound, AfterLickSound];
        if (sounds.ElementAtOrDefault(i) is { } sound)
            Board.PlayAudioClip(sound);
    }

    /// <summary>
    /// Here, unlike in CakeSound, an unknown number isn't silent: all but 0 and 1 give the scream.
    /// </summary>
    public void PlayIronHitSound(int i) =>
        Once(
            i switch
            {
                0 => IronHitSound,
                1 => AfterIronHitSound,
                _ => ScreamSound,
            }
        );

    public void PlayLongScream() => Board.PlayAudioClip(longScreamSound);

    public void PlayShortScream() => She.PlayTeacherAudio(ScreamSound);

    public void ScreamSoundRounding() => Once(slapScreamSound);

    public void PlayBunnySound() => She.PlayTeacherAudio(bunnySound);

    public void PlayCowGirlSound() => She.PlayTeacherAudio(cowGirlSound);

    public void PlayTikTokSound() => She.PlayTeacherAudio(TikTokGrannySound);

    public void CatScratchSFX() => Board.CatScratchSource.Play();

    public void ActivePrankSound() => She.PlayAlertAudio();

    public void PlayAngrySound() => She.PlayAngrySound();

    /// <summary>
    /// GoesOn stops this shared source after the last loop of a run, which cuts off any sound still
    /// playing from here.
    /// </summary>
    static void Once(AudioClip? clip, float volume = 1) => Board.genericAudioSource.PlayOnce(clip, volume);
}
