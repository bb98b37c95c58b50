/*
 * Switches what a classmate holds and wears, and plays his sounds, mostly with one small method
 * for each change. The methods that start and end a reaction decide when to clean up:
 * DisableKidBeforeAction and Recover both run ClearEffects, so that a reaction doesn't begin with
 * the props of the last one. React then calls IsLeftWith to choose what stays on his head. His own
 * sounds share kidAudioSource, while Board plays the general ones.
 */
using badStundent;
using static badStundent.InSchool;

/// <summary>What a classmate holds, and his visual effects and sounds. Most of these methods are called by his animation clips.</summary>
// csharpier-ignore
public partial class KidHitReaction
{
    public SceneObject? inHandOpenBook, inHandTray, inHandSoda, inHandChalk, inHandCrayon, inHandBag, inHandThinkBubble;
    public List<SceneObject> inHandCar = [], playAreaItem = [];

    public SceneObject? cryParticles, earSmokeFx, discoBallProps, beeHiveProp, waterSplashfx, waterCovering, countingStarsFx, plungerInFace,
        fartFx, fallSmokeFx, ketchupFx, ketchupSplat, chalkCloud, peel;

    /// <summary>What the last prank left on his head. It stays for a while after he has gone back to his day.</summary>
    [Required] public SceneObject mess = null!;
    public Mesh? bill, chalk, peg;
    /// <summary>
    /// An index stands for the same colour in paints, paintLeft and paintSplats, so the three have
    /// to be changed together.
    /// </summary>
    public Mesh[] paints = [];
    [Beside(nameof(paints))] public Mesh[] paintLeft = [];
    [Beside(nameof(paints))] public List<SceneObject> paintSplats = [];

    /// <summary>His flailing arms, which knock the others over.</summary>
    public SceneObject? kidSlapTrigger;
    public bool hasShadow = true;

    [Required] public AudioSource kidAudioSource = null!;
    public AudioClip? slipSound, dizzySound, screamSound, ketchupSound, countingStarsSound, plungerSound, fartSound, fartFallSound, laughSound, sneezeSound;
    public AudioClip[] gibberishSounds = [];

    /// <summary>
    /// The mess on his head is left out on purpose. Recover calls this too, and he should keep the
    /// mess when he goes back to his day; DisableKidBeforeAction hides it separately.
    /// </summary>
    void ClearEffects()
    {
        foreach (var effect in (ReadOnlySpan<SceneObject?>)[
            cryParticles, earSmokeFx, waterSplashfx, waterCovering, countingStarsFx, plungerInFace, fartFx, fallSmokeFx, ketchupFx, ketchupSplat, chalkCloud, peel, kidSlapTrigger, detected])
            effect.Switch(false);
        DisableBeeHive();
        DisableDiscoBall();
        TurnOffFoodItem();
        inHandThrowableObjects.Switch(false);
        ResetProps();
    }

    /// <summary>
    /// Null hides the mess but leaves its old mesh in place. React passes null for a prank that
    /// leaves nothing behind.
    /// </summary>
    public void IsLeftWith(Mesh? look)
    {
        mess.Active = look != null;
        // A close-up may still be looking past what he was left with before.
        if (look != null)
            mess.Get<Model>()!.Mesh = look;
    }

    /// <summary>Called when the calculator that has hit him starts to print. He ends up with the bill round his head.</summary>
    public void GetsTheBill() => IsLeftWith(bill);

    /// <summary>Puts a peg on his nose against the smell.</summary>
    public void PegsTheNose() => IsLeftWith(peg);

    /// <summary>Makes him shake himself like a wet dog. The paint flies off his clothes, but not off his head.</summary>
    public void ShakePaintOff()
    {
        // Finds the colour by looking up the mesh he is wearing. If that is paints[2], he is left
        // with paintLeft[2] and paintSplats[2] flashes. A bill, a peg or chalk isn't in the list,
        // gives -1 and stays on.
        var color = Array.IndexOf(paints, mess.Get<Model>()!.Mesh);
        if (color < 0)
            return;
        mess.Active = false;
        IsLeftWith(paintLeft[color]);
        paintSplats[color].Flash();
    }

    // -- in his hands

    public void ToggleInHandBook(bool status) => inHandOpenBook.Switch(status);
    /// <summary>
    /// The animator has to learn of the tray as well as the model. PerformTask also reads whether
    /// the tray is active to decide if food appears on the table, so it must do that before it
    /// calls this.
    /// </summary>
    public void ToggleInHandTray(bool status) { inHandTray.Switch(status); anim.Set("Tray", status); }
    public void ToggleInHandSoda(bool status) => inHandSoda.Switch(status);
    public void ToggleInHandChalk(bool status) => inHandChalk.Switch(status);
    public void ToggleInHandCrayone(bool status) => inHandCrayon.Switch(status);
    public void ToggleInHandToy(bool status) => inHandCar.Switch(status);
    public void ToggleInHandBag(bool status) => inHandBag.Switch(status);
    public void ToggleThinkBubble(bool status) => inHandThinkBubble.Switch(status);
    public void ActivatePlayAreaItem(bool status) => playAreaItem.Switch(status);

    /// <summary>
    /// The tray and the soda are not reset here, because he carries them from place to place.
    /// Interrupt and PerformTask take them from him instead.
    /// </summary>
    public void ResetProps()
    {
        foreach (var prop in (ReadOnlySpan<SceneObject?>)[inHandOpenBook, inHandChalk, inHandCrayon, inHandBag, inHandThinkBubble])
            prop.Switch(false);
        ToggleInHandToy(false);
        ActivatePlayAreaItem(false);
    }

    public void KidWalkRestart() { ResetProps(); kidLocomotion.NavAgent.Enabled = true; }

    // -- effects around him

    public void StartFartEffect() { SetFartSound(1); fartFx.Switch(true); }
    /// <summary>
    /// Hides only the cloud; the sound that StartFartEffect began isn't stopped here.
    /// </summary>
    public void EndFartEffect() => fartFx.Switch(false);
    public void EnableFallSmokeEffect() => fallSmokeFx.Flash();
    public void DisableFallSmokeEffect() => fallSmokeFx.Switch(false);
    public void EnablePlungerProp() { kidAudioSource.Play(plungerSound); plungerInFace.Switch(true); }
    public void DisablePlungerProp() { kidAudioSource.Stop(); plungerInFace.Switch(false); }
    /// <summary>
    /// KnockOver shows the same stars directly, with a scream instead of this sound.
    /// </summary>
    public void TurnCountingEffectOn() { kidAudioSource.Play(countingStarsSound); countingStarsFx.Switch(true); }
    public void TurnCountingEffectOff() { kidAudioSource.Stop(); countingStarsFx.Switch(false); }
    public void ShowKetchupSplat() => ketchupSplat.Switch(true);
    public void ShowKetchupFx() => ketchupFx.Flash();
    public void UnShowKetchupSplat() => ketchupSplat.Switch(false);
    public void ShowChalkCloud() => chalkCloud.Flash();
    public void ActiveWaterSplash() => waterSplashfx.Flash();
    public void DeactiveWaterSplash() => waterSplashfx.Switch(false);
    /// <summary>
    /// 1 shows the water, 0 hides it, and any other number changes nothing.
    /// </summary>
    public void SetWaterCoverStatus(int isToON) { if (isToON is 0 or 1) waterCovering.Switch(isToON == 1); }
    public void EnableSlapTrigger() => kidSlapTrigger.Switch(true);
    /// <summary>
    /// If hasShadow is false, he casts no shadow, whatever the caller asks for.
    /// </summary>
    public void ToggleShadow(bool state) => Get<Model>()!.CastsShadow = state && hasShadow;
    public void EnableCryParticles() => cryParticles.Switch(true);
    public void DisableCryParticles() => cryParticles.Switch(false);
    public void EnableEarSmokeFx() => earSmokeFx.Switch(true);
    public void DisableEarSmokeFx() => earSmokeFx.Switch(false);
    public void EnableDiscoBall() => Wear(discoBallProps, true);
    public void DisableDiscoBall() => Wear(discoBallProps, false);
    /// <summary>
    /// Has to come after React, whose clean-up would take the hive off again.
    /// </summary>
    public void EnableBeeHive() { Board.ToggleBackground(false); Wear(beeHiveProp, true); }
    public void DisableBeeHive()
    {
        // ClearEffects calls this even when he wears no hive. The background is therefore switched
        // back on only if his hive was showing, which must be checked before Wear hides it.
        if (beeHiveProp is { Active: true })
            Board.ToggleBackground(true);
        Wear(beeHiveProp, false);
    }
    public void SpawnAngryEmoji() => EmojiSpawner.instance?.SpawnAngryEmoji(Object);
    public void SpawnLaughEmoji() => EmojiSpawner.instance?.SpawnLaughEmoji(Object);

    /// <summary>
    /// Both props share the soloDancing flag, so taking either of them off clears it, even if it
    /// wasn't being worn.
    /// </summary>
    void Wear(SceneObject? prop, bool on) { kidLocomotion.soloDancing = on; prop.Switch(on); }

    // -- sounds

    public void SetFartSound(int stat) => kidAudioSource.Play(stat == 0 ? null : fartSound);
    public void SetFallSound(int stat) => kidAudioSource.Play(stat == 0 ? null : fartFallSound);
    public void SetGibberishSound(int stat) => kidAudioSource.Play(stat == 0 ? null : Chance.Of(gibberishSounds));
    public void PlayKidFartFall() => Board.PlayAudioClip(Board.hitSound);
    public void PlaySlipSound() => kidAudioSource.Play(slipSound);
    public void PlayDizzySound() => kidAudioSource.Play(dizzySound);
    public void PlayScreamSound() => kidAudioSource.PlayOnce(screamSound);
    public void PlayLaughSound() => kidAudioSource.Play(laughSound);
    public void PlaySneezeSound() => kidAudioSource.Play(sneezeSound);
    /// <summary>
    /// Shows the splat as well, so a clip that calls this needs no separate call to
    /// ShowKetchupSplat.
    /// </summary>
    public void PlayKetchupSound() { ShowKetchupSplat(); kidAudioSource.Play(ketchupSound); }
    public void PlayFallSound() => Board.PlayAudioClip(Board.kidWaterSplashSound);
}
