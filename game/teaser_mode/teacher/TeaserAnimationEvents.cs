/// <summary>What the teacher's clips call at the right moment: sounds, lines, and the things that appear on and around her.</summary>
public partial class TeaserAnimationEvents : Component
{
    /// <summary>
    /// Fields of view for ZoomTo. The smaller one brings the picture closer.
    /// </summary>
    const float WideView = 60,
        KnockView = 54;

    [Required]
    public Animator teacherAnimator = null!;

    [Required]
    public TeaserAnimationController teaserAnimationController = null!;

    public void ResetAnimatorState() => teacherAnimator.Set("State", 0);

    // -- sounds and lines

    [Required]
    public AudioSource audioSource = null!;

    [Required]
    public AudioClip BombAudioClip = null!,
        CurrentAudioClip = null!,
        VomittingAudioClip = null!,
        EatingAudioClip = null!,
        fallingSoundEffect = null!,
        StarsSound = null!,
        BoxOpenSound = null!,
        PunchSound = null!,
        LaughSound = null!,
        StompSound = null!,
        hangYouByTail = null!,
        DisgustingSound = null!;

    public void CurrentSound() => Play(CurrentAudioClip);

    /// <summary>
    /// Stops whatever the shared source is playing, not just CurrentAudioClip.
    /// </summary>
    public void DisableCurrentSound() => audioSource.Stop();

    public void EatingSound() => Play(EatingAudioClip);

    public void PlayFallingSoundEffect() => Play(fallingSoundEffect);

    public void PlayBoxOpenSound() => Play(BoxOpenSound);

    public void PlayPunchSound() => Play(PunchSound);

    public void PlayLaughSound() => Play(LaughSound);

    public void PlayStompSound() => Play(StompSound);

    /// <summary>
    /// Goes through the dialogue player instead of Play, so it cuts short the line she is saying
    /// rather than changing the clip of audioSource.
    /// </summary>
    public void PlayDisgustingSound() => TeaserDialoguePlayer.Instance.PlayDialogue(DisgustingSound);

    public void PlayStandUpSound() => teaserAnimationController.PlayStandUpDialogue();

    /// <summary>
    /// The sound effects share one source, so a new clip takes the place of the one before it.
    /// </summary>
    void Play(AudioClip clip)
    {
        audioSource.Clip = clip;
        audioSource.Play();
    }

    // -- things that appear and disappear

    [Required]
    public SceneObject Burger = null!,
        BombEffect = null!,
        Cockroaches = null!,
        puke = null!,
        Stars = null!,
        StarsAfterFalling = null!,
        defibrillatorEffectOnBody = null!,
        electricEffectOnBody = null!,
        RatOnShoulder = null!,
        PunchEffect = null!,
        HoneyBees = null!,
        steamFromMouth = null!;

    public void EnableBurger() => Burger.Active = true;

    /// <summary>
    /// The burger goes off here: soot on face and body, the bang, and the burger gone. The soot
    /// stays until EnableNormalMaterials, and the blast itself is switched by EnableBurgerEffect
    /// and DisableEffect.
    /// </summary>
    public void DisableBurger()
    {
        face.Material = FaceBombMaterial;
        Body.Material = BodyBombMaterial;
        Play(BombAudioClip);
        Burger.Active = false;
    }

    public void EnableBurgerEffect() => BombEffect.Active = true;

    public void DisableEffect() => BombEffect.Active = false;

    public void EnableCockroaches() => Cockroaches.Active = true;

    public void DisableCockroaches() => Cockroaches.Active = false;

    public void EnablePuke()
    {
        Play(VomittingAudioClip);
        puke.Active = true;
    }

    /// <summary>
    /// She says her line as soon as the puke is gone, so calling this merely to tidy up would make
    /// her speak.
    /// </summary>
    public void DisablePuke()
    {
        puke.Active = false;
        TeaserDialoguePlayer.Instance.PlayDialogue(hangYouByTail);
    }

    /// <summary>
    /// First of three steps: these stars, then EnableFallingStars, which swaps them for
    /// StarsAfterFalling, then DisableStars, which hides the second set. Without the middle step
    /// the first set stays on.
    /// </summary>
    public void EnableStars()
    {
        Play(StarsSound);
        teaserAnimationController.PlayFallDialogue();
        Stars.Active = true;
    }

    public void EnableFallingStars()
    {
        StarsAfterFalling.Active = true;
        Stars.Active = false;
    }

    public void DisableStars() => StarsAfterFalling.Active = false;

    public void EnableDefibrillator()
    {
        // Egg and cake come off her body before the effect shows. The electric effect does the
        // same, but when it ends.
        CleanBody();
        defibrillatorEffectOnBody.Active = true;
    }

    public void DisableDefibrillator() => defibrillatorEffectOnBody.Active = false;

    public void EnableElectricEffectOnBody() => electricEffectOnBody.Active = true;

    public void DisableElectricEffectOnBody()
    {
        CleanBody();
        electricEffectOnBody.Active = false;
    }

    public void EnablePunchEffect() => PunchEffect.Active = true;

    public void EnableHoneyBees() => HoneyBees.Active = true;

    public void DisableHoneyBees() => HoneyBees.Active = false;

    public void EnableRatOnShoulder() => RatOnShoulder.Active = true;

    public void DisableRatOnShoulder() => RatOnShoulder.Active = false;

    public void EnableSteamFromMouth() => steamFromMouth.Active = true;

    public void DisableSteamFromMouth() => steamFromMouth.Active = false;

    // -- the revolving chair: one that rolls in and out, and one that turns with her

    [Required]
    public SceneObject chair = null!,
        chairForRotation = null!;

    /// <summary>
    /// Uses the same Stars object as EnableStars, but without the sound and the line. DisableStars
    /// doesn't touch it, so the chair needs its own way to switch it off.
    /// </summary>
    public void EnableStarsForRevolvingChair() => Stars.Active = true;

    public void DisableStarsForRevolvingChair() => Stars.Active = false;

    public void EnableChairForRevolving()
    {
        chair.Active = false;
        chairForRotation.Active = true;
    }

    public void DisableRevolvingChair()
    {
        chairForRotation.Active = false;
        // Set before the chair is switched on, so that the tween already has the new value when
        // its object becomes active. DisableAllChairs sets it back to true for the next round.
        chair.Get<MoveTween>()!.shouldResetStartPos = false;
        chair.Active = true;
    }

    public void DisableAllChairs()
    {
        chairForRotation.Active = chair.Active = false;
        chair.Get<MoveTween>()!.shouldResetStartPos = true;
    }

    // -- her knock on the screen

    public void CameraEffectOnKnock()
    {
        // The zoom takes 0.5 s and the shake 1.5 s, so the picture goes on shaking after it has
        // come closer. The view stays at 54 until RevertCameraEffectOnKnock is called.
        ZoomTo(KnockView);
        Tween.ShakeRotation(Camera.Main!.Object, new(2), new() { Time = 1.5f });
    }

    public void RevertCameraEffectOnKnock() => ZoomTo(WideView);

    /// <summary>
    /// The tween in ZoomTo hands its current value to this method, which is what moves the camera's
    /// view.
    /// </summary>
    public void tweenOnUpdateCallBack(float value) => Camera.Main!.FieldOfView = value;

    /// <summary>
    /// Starts from the view as it is now, so a revert in the middle of a zoom doesn't jump.
    /// OutCubic is quick at first: from 60 to 54, half the time covers 0.875 of the way and gives
    /// 54.75.
    /// </summary>
    void ZoomTo(float view) =>
        Tween.Value(Camera.Main!.Object, Camera.Main.FieldOfView, view, tweenOnUpdateCallBack, new() { Time = 0.5f, Ease = Ease.OutCubic });
}
