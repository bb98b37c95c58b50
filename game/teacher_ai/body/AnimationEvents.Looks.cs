/// What her clips change about her face, eyes and clothes, and what sticks to them.
public partial class AnimationEvents
{
    /// <summary>
    /// Values for a material's "_Opacity". FadeOut goes from Shown to Invisible in steps of 0.1, so
    /// from 0.4 to -1 takes about 14 steps of 0.05 seconds, or 0.7 seconds.
    /// </summary>
    const float Invisible = -1,
        Shown = 0.4f;

    public void MakeAngerEyes() => SetEyes(redEyes_Material);

    public void MakeNormalEyes() => SetEyes(normalEyes_Material);

    public void MakeGreenEyes() => SetEyes(greenEyes_Material);

    public void MakeRashesFace() => Dress(face, rashOnFace_Material);

    public void MakeTannicFace() => Dress(face, tannicFace_Material);

    public void MakeNormalFace() => Dress(face, normalEyes_Material);

    /// <summary>Clears the looks that belong to a task, because she may be called away before the task's clip has done so.</summary>
    public void TakeOffLooks()
    {
        Get<Traces>()?.Wipe();
        // Checks what she wears now, so that a rash, soot or chocolate on her face isn't wiped off
        // along with a task's look.
        if (face?.Material == tannicFace_Material)
            MakeNormalFace();
        // The left eye can stand for both, because SetEyes dresses them as a pair.
        if (l_eye?.Material == greenEyes_Material)
            MakeNormalEyes();
        // A clip that is cut short may never reach its call to DisableSleepingState.
        isSleeping = false;
    }

    public void ChoclateEffect()
    {
        Dress(face, choclateFaceMaterial);
        Dress(body, choclateBodyMaterial);
    }

    public void ElectricBombBlast()
    {
        Dress(face, faceBomb_Material);
        Dress(body, bodyBombMaterial);
    }

    public void CakeBlastEffect()
    {
        ElectricBombBlast();
        ShowCakeOnFace();
    }

    public void ExplosionEffect()
    {
        burntHair.Switch(true);
        Speak(explosionAudio);
        ElectricBombBlast();
    }

    void SetEyes(Material? material)
    {
        Dress(l_eye, material);
        Dress(r_eye, material);
    }

    /// <summary>
    /// A missing material leaves the old one in place, so an unset field means no change and not a
    /// bare part.
    /// </summary>
    static void Dress(Model? part, Material? material)
    {
        if (part.Exists() && material != null)
            part.Material = material;
    }

    // -- tears and cake

    public void ShowTearsInEyes()
    {
        SetOpacity(tearsInEyes_Material, Shown);
        // ToggleItem also creates the tears the first time they are needed.
        ToggleItem(EnemyHoldingItems.TearsInEyes, true);
    }

    public void RemoveTearsFromEyes()
    {
        Run(FadeOut(tearsInEyes_Material));
        ToggleItem(EnemyHoldingItems.TearsInEyes, false);
    }

    public void ShowCakeOnFace()
    {
        cakeSplattersOnFace.Switch(true);
        // Shifts the picture up or down by as much as half its height, so the splatter varies from
        // one hit to the next.
        if (cakeOnFace_Material != null)
            cakeOnFace_Material.PictureOffset = new(0, Chance.Between(-0.5f, 0.5f));
        SetOpacity(cakeOnFace_Material, Shown);
    }

    public void VanishCakeFromFace() => Run(VanishCake());

    IEnumerator<Wait> VanishCake()
    {
        // Waits until the fade is over; otherwise the splatters would be switched off while still
        // visible. Without a material the fade ends after one frame, and they are hidden then.
        yield return Wait.For(Run(FadeOut(cakeOnFace_Material)));
        cakeSplattersOnFace.Switch(false);
        cakeOnBody.Switch(false);
    }

    static IEnumerator<Wait> FadeOut(Material? overlay)
    {
        yield return Wait.NextFrame;
        if (overlay == null)
            yield break;
        // Lowers the opacity before the first check, so even an overlay that is already invisible
        // takes one step.
        do
        {
            SetOpacity(overlay, overlay.Number("_Opacity", Invisible) - 0.1f);
            yield return Wait.Seconds(0.05f);
        } while (overlay.Number("_Opacity") > Invisible);
    }

    static void SetOpacity(Material? overlay, float value)
    {
        if (overlay != null)
            overlay.Numbers["_Opacity"] = value;
    }

    public void ShowCakeOnBody() => cakeOnBody.Switch(true);

    public void vanishCakeOnBody() => cakeOnBody.Switch(false);

    // -- steam, burps, swollen fingers

    public void SteamFromEars() => steamFromEars.Switch(true);

    public void StartStompEffect()
    {
        MakeAngerEyes();
        SteamFromEars();
        SetFaceAnimationWeight(0);
        Speak(scream);
    }

    public void EndStompEffect()
    {
        MakeNormalEyes();
        steamFromEars.Switch(false);
    }

    /// <summary>
    /// Only 1 shows the burp and plays its sound; any other number hides it silently. Without the
    /// effect object there is no sound either.
    /// </summary>
    public void ShowBurpEffect(int i)
    {
        if (!burpEffect.Exists())
            return;
        burpEffect.Active = i == 1;
        if (i == 1 && burpSoundEffect != null)
            SoundManager.instance?.PlaySingle(burpSoundEffect, 1);
    }

    public void EnemyHandFireBucketParticles() => FireBucketParticles?.Get<Particles>()?.Play();

    public void SwellFingers()
    {
        foreach (var finger in FingersAfterTrap)
        {
            if (!finger.Exists())
                continue;
            finger.Active = true;
            // PingPong swings each finger between its present size and 1.2 times that: a scale of
            // 0.5 grows to 0.6 in 0.2 seconds and shrinks back.
            Tween.Scale(
                finger,
                finger.LocalScale * 1.2f,
                new()
                {
                    Time = 0.2f,
                    Loop = LoopKind.PingPong,
                    Ease = Ease.InOutSine,
                }
            );
        }
    }

    /// <summary>
    /// Calling this alone does nothing; it must be passed to Run. The fingers take turns of 0.6
    /// seconds each, so five of them need 3 seconds. Empty slots take no time.
    /// </summary>
    public IEnumerator<Wait> AnimateFingers()
    {
        foreach (var finger in FingersAfterTrap)
        {
            if (!finger.Exists())
                continue;
            finger.LocalScale = new(0, 0, 0.09f);
            yield return Wait.Seconds(0.2f);
            finger.LocalScale = new(0, 0, 0.03f);
            yield return Wait.Seconds(0.4f);
        }
    }

    public void DisableSleepingBubbles()
    {
        if (!IsSingle)
            return;
        // Found by tag on each call, which replaces whatever SleepingParticle held before.
        SleepingParticle = World.WithTag("SleepingBubbles");
        SleepingParticle.Switch(false);
    }

    public void EnableMyJacket() => myJacket.Switch(true);

    public void EnableMyPurpleJacket() => myJacket.Switch(true);

    /// <summary>
    /// Later finds its method by name. EnableMyPurpleJacket shows the same myJacket object as
    /// EnableMyJacket does.
    /// </summary>
    public void EnableMyJacketAfterDelay() => Later(nameof(EnableMyPurpleJacket), 5);
}
