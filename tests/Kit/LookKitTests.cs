/*
 * Checks how a component's look or sound develops over time, in a bare scene with no level
 * started. Each table row builds the component with its settings, may call one of its methods, and
 * lists times with the value the probe should read then. The small methods at the end are probes
 * shared by several rows: each reduces an object to one comparable value, such as an opacity, a
 * picture's name or a scale. Rows whose picture, light or sound sits on another object than the
 * component use a lambda of their own.
 */
namespace Tests;

/// <summary>Fades, changing pictures, tweens, skies and sounds.</summary>
public class LookKitTests : KitTests
{
    /// <summary>
    /// A fade row shows how to read the tables: with delayBeforeFade 1 and fadeDuration 2 the
    /// opacity is still 1 at 0.9, 0.5 at 2, halfway through, and 0 at 3.2, just past the end at 3.
    /// Samples keep a little away from the moment of change, so a frame more or less does not
    /// decide the result. The PlayGIF row is tighter: its three frames are expected at 0, 0.06 and
    /// 0.13, and the first again at 0.16, which leaves about 0.05 for each.
    /// </summary>
    [
        Theory,
        MemberData(nameof(Fades)),
        MemberData(nameof(Pictures)),
        MemberData(nameof(Tweens)),
        MemberData(nameof(Skies)),
        MemberData(nameof(Sounds))
    ]
    public void A_component_looks_and_sounds_as_it_was_set(Trial trial) => Check(trial);

    // csharpier-ignore
    public static TheoryData<Trial> Fades => new()
    {
        Row(() => On(new FadeGraphic { delayBeforeFade = 1, fadeDuration = 2 }, new Image()), Alpha, (0.9, 1), (2, 0.5), (3.2, 0)),
        Row(() => On(new FadeGraphic { getCurrentAlphaValue = true }, new Image { Color = Color.White.WithAlpha(0.5f) }), Alpha, (0.5, 0.27)),
        Row(() => On(new FadeGraphic { disableObjectAfterFade = true }, new Image()), c => c.Object.Active, (0.9, true), (1.2, false)),
        Row(() => On(new FadeInOutScreen { fadingImage = On(new Image { Color = Color.Clear }) }), c => c.fadingImage!.Color.A, (0.5, 0.53), (1.3, 0.97), (3, 0)),
        Row(() => On(new FadeInReshail { flash = On(new Image()) }), c => c.flash!.Color.A, (1, 0.5), (2.2, 0)),
        Row(() => On(new ImageFader { fadeDuration = 2 }, new Model()), c => c.spriteRenderer!.Opacity, (0, 0), (1, 0.5), (2.2, 1)),
        Row(() => Then(On(new ImageFader { fadeDuration = 0.01f }, new Model()), c => c.Enabled = false), c => c.spriteRenderer!.Opacity, (0.5, 0.5), (1.2, 0)),
        Row(() => On(new ImageFiller { fillDuration = 2, onFillComplete = new(Call.Switch(Thing(), false)) }, new Image()),
            c => World.WithName("Thing") == null ? "done" : c.Get<Image>()!.FillAmount, (1, 0.5), (2.2, "done")),
        Row(() => On(new ObjectiveDialogTween(), new Animator { Speed = 0 }), c => c.animator!.Speed, (9.8, 0), (10.2, 1)),
        Row(() => Then(On(new ObjectiveDialogTween(), new ScaleTween { endScale = new(2), time = 0.1f }), c => { Pass(1); c.Object.LocalScale = new(3); c.TweenPlayWithDelay(); }),
            Width, (9.8, 3), (10.5, 2)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> Pictures => new()
    {
        Row(() => On(new ChangeImagesAnimation { spritesForAnimation = [Card("a"), Card("b"), Card("c")] }, new Image()), Shown, (0.4, "b"), (1.2, "c"), (2, "a"), (2.8, "b")),
        Row(() => On(new ShuffleSprites { myImage = On(new Image()), sprites = [Card("a")] }), c => c.myImage!.Picture?.Name, (0.9, null), (1.1, "a")),
        Row(() => On(new PlayGIF { gifSprites = [Thing(false), Thing(false), Thing()] }),
            c => string.Concat(c.gifSprites.Select(frame => frame!.Active ? 'x' : '-')), (0, "x--"), (0.06, "-x-"), (0.13, "--x"), (0.16, "x--")),
        Row(() => On(new ChangeOutlineScript { shouldAnimate = true, speed = 1, limit = 1 }, new Model { Materials = [new("Paint")] }),
            c => c.Get<Model>()!.Material!.Number("_Outline"), (0.5, 0.5), (1, 1), (1.7, 0.3)),
        Row(() => On(new MaterialLerper { materialToAssign = new("Paint"), targetValue = 1, lerpingRatio = 0.5f }), c => c.Enabled ? c.materialToAssign!.Number("_Blend") : "done", (1, 0.5), (2.2, "done")),
        Row(() => On(new TypeWriterText(), new Label { Text = "Hide from her" }, new AudioSource()),
            c => (c.objectiveText!.Text, c.Get<AudioSource>()!.Enabled), (0, ("H", true)), (0.16, ("Hide", true)), (0.8, ("Hide from her", false))),
        // The expected values are those for the tests' window, which is 16 : 9.
        Row(() => On(new CanvasScaleToWidth(), new Canvas()), c => c.Get<Canvas>()!.MatchHeight, (0.1, 0.5)),
        Row(() => On(new ScaleToFit { sideBar = Thing(), characterTransform = Thing() }),
            c => V(c.Object.LocalScale.X, c.sideBar!.LocalScale.X, c.characterTransform!.LocalScale.X), (0.1, V(1.333, 0.75, 153.94))),
    };

    // csharpier-ignore
    public static TheoryData<Trial> Tweens => new()
    {
        Row(() => Under(Thing(at: V(1, 0, 0)), new GiftBoxMoveTween { offsetPosition = V(0, 2, 0), time = 1, EaseType = Ease.Linear }), c => c.Position, (1.2, V(1, 2, 0))),
        Row(() => On(new ScaleTweenUpdated { endScale = new(2), time = 1, delay = 1 }), Width, (0.9, 1), (2.1, 2), (4, 2)),
        Row(() => On(new ScaleTweenUpdated { endScale = new(2), startScale = new(1), time = 1, timeToReset = 2, shouldResetStartScale = true, EaseType = Ease.Linear }),
            Width, (2, 1.5), (3.2, 1)),
        Row(() => On(new SelectedButtonAnimation()), Width, (0, 1), (0.3, 1.2), (1, 1.2)),
        Row(() => On(new StretchOnEnable()), c => c.Object.LocalScale, (0.3, V(0.4, 1, 1)), (0.7, V(0.29, 1, 1))),
        Row(() => On(new TransitionScale1 { from = new(2), easing = Ease.Linear }), Width, (0.5, 1.5), (1.5, 1.5)),
        Row(() => On(new TransitionScale1 { from = new(2), to = new(1), isIgnoreTimeScale = true, One = Card("a"), two = Card("b") }, new Image()),
            Shown, (0.5, "a"), (1.5, "b"), (2.5, "a"), (3.5, "b")),
        Row(() => On(new RectMover { TargetPos = new(100, 40), movementSpeed = 15 }, new Rect()), c => c.Object.LocalPosition, (0.2, V(50, 20, 0)), (2, V(50, 20, 0))),
        Row(() => On(new TimelineSpeed { playableDirector = On(new ClipPlayer()), playbackSpeed = 3 }), c => c.playableDirector!.Speed, (0.1, 3)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> Skies => new()
    {
        Row(() => Then(On(Day()), c => c.setTime(12)), Tint, (0, V(0.5, 0, 0))),
        Row(() => Then(On(Day()), c => c.setTime(16.8f)), Tint, (0, V(0.3, 0, 0.7))),
        Row(() => Then(On(Day()), c => c.setTime(6)), c => c.sky!.Object.Forward, (0, V(0, -1, 0))),
        Row(() => Then(On(new ChangeSkyBoxDelay { eveningSkybox = new("Evening"), delay = 1 }), c => Time.Hold(c, 0)),
            _ => World.Find<Sky>()?.Material?.Name, (0.8, null), (1.1, "Evening")),
        Row(() => On(new SkyboxAnimator()), Nebula, (1, (-60f, 0f))),
        Row(() => Then(On(new SkyboxAnimator()), c => c.StartEmbiggen()), Nebula, (0.7, (-10f, 0.5f))),
        Row(() => Then(On(new SkyboxAnimator()), c => { c.StartBoomPow(); c.StartSettling(); }), Nebula, (0.7, (450f, 0f))),
        Row(() => Then(On(new SkyboxAnimator()), c => c.StartRotating()), _ => Sky.Current.Material!.Number("_Rotation"), (16, 5.62), (20, 5.62)),
        Row(() => On(new Animate_GH_Fireworks { materialForAnimating = new("Sparks") }), c => c.materialForAnimating!.PictureOffset.X, (2, 2)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> Sounds => new()
    {
        Row(() => On(new RandomBGAudioManager { audioClips = [Silence(1)] }, new AudioSource()), Plays, (0.5, true), (1.3, false)),
        Row(() => Then(On(new PropSoundEffects { propClips = [Silence(1), Silence(2)] }, new AudioSource()), c => c.PlaySoundEffect(7)), Plays, (1.5, true), (2.3, false)),
        Row(() => Then(On(new PropSoundEffects { propClips = [Silence(1), Silence(2)] }, new AudioSource()), c => c.PlaySoundEffect(-1)), Plays, (0.5, true), (1.3, false)),
        Row(() => Then(On(new EnvironmentSoundChange { exteriorSound = Thing(false).Add<AudioSource>() }), c => c.OnAwake()), c => c.exteriorSound!.Object.Active, (0, true)),
        Row(() => Then(On(new Footsteps { footstep1 = On(new AudioSource { Clip = Silence(1) }), footstep2 = On(new AudioSource { Clip = Silence(1) }) }), c => c.FootStep02()),
            c => (c.footstep1.IsPlaying, c.footstep2.IsPlaying), (0.2, (false, true))),
        Row(() => On(new PlayAnimationAfterInterval { intervalTime = 2, audioSource = On(new AudioSource()) }), c => c.audioSource!.Enabled, (1.8, false), (2.2, true), (3.5, false), (5.5, true)),
    };

    /// <summary>
    /// Returns a component that is not yet in the scene. The rows pass it to On and then call
    /// setTime, so the colours and the sky's direction are set by that call and can be sampled at
    /// time 0. The sky clock gets an object of its own, whose Forward the row for hour 6 expects to
    /// point straight down.
    /// </summary>
    static DayNightCycle Day()
    {
        // Black, red and blue keep the two blends apart: red tells how much of the peak colour is
        // present, blue how much of the end colour. Hour 12 is 0.5 of 24 and should give half red,
        // on the way from black. Hour 16.8 is 0.7 of the day and should give 0.3 red and 0.7 blue.
        // The day's fraction is thus the blend itself in both parts, not stretched to fit each
        // half.
        var ramp = new mColorValues
        {
            colorStartValue = Color.Black,
            colorPeakValue = new(1, 0, 0),
            colorEndValue = new(0, 0, 1),
        };
        // One material is enough, since Tint reads the first entry alone.
        return new() { sky = On(new SkyClock()), generalMaterialData = [new() { Mat = new("Wall"), colorValues = ramp }] };
    }

    /// <summary>
    /// A single pixel backed by four bytes, made when the picture asks for them. The rows tell
    /// cards apart by name, so the content does not matter, but names within a row must differ.
    /// </summary>
    static Picture Card(string name) => new(name, 1, 1, () => new byte[4]);

    /// <summary>
    /// The var pattern matches whatever it is given and is there to name the tint inside one
    /// expression, so the default branch merely completes the conditional. Opacity is left out of
    /// the result.
    /// </summary>
    static object Tint(DayNightCycle day) => day.generalMaterialData[0].Mat!.Tint is var tint ? V(tint.R, tint.G, tint.B) : default;

    /// <summary>
    /// Both numbers are rounded, one to a whole and one to a single decimal, because floats inside
    /// a tuple are equal only when they match exactly. They come from two places: the component's
    /// own skyboxMaterial and the sky now in use. After StartBoomPow and StartSettling in a row,
    /// 450 with a glow of 0 is expected at 0.7.
    /// </summary>
    static object Nebula(SkyboxAnimator sky) =>
        (MathF.Round(sky.skyboxMaterial!.Number("_Formuparam")), MathF.Round(Sky.Current.Material!.Glow, 1));

    /// <summary>
    /// Needs an Image on the component's own object, which is why the rows that fade an image
    /// elsewhere read it through their own field.
    /// </summary>
    static object Alpha(Component on) => on.Get<Image>()!.Color.A;

    /// <summary>
    /// Gives null while the image has no picture. The sequence row expects b, c, a and b at 0.4,
    /// 1.2, 2 and 2.8: one step in every 0.8, and back to the first card after the last.
    /// </summary>
    static object? Shown(Component on) => on.Get<Image>()!.Picture?.Name;

    /// <summary>
    /// X alone will do where the scale changes evenly. With delay 1 and time 1, the width is 1 at
    /// 0.9 and 2 at 2.1, and the sample at 4 shows that it stays there. StretchOnEnable alters X by
    /// itself, so its row compares the whole scale instead.
    /// </summary>
    static object Width(Component on) => on.Object.LocalScale.X;

    /// <summary>
    /// The length of the clip tells which one was chosen. With clips of 1 and 2, index 7 still
    /// plays at 1.5 and is silent at 2.3, so the last clip was used; index -1 has ended by 1.3, so
    /// it was the first. An index out of range is thus expected to go to the nearest end.
    /// </summary>
    static object Plays(Component on) => on.Get<AudioSource>()!.IsPlaying;
}
