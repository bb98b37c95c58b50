namespace Content.Gags;

/// <summary>
/// The vocabulary in which punchlines are written.
/// A beat is about the actor, unless it names a thing or is given to somebody else with <see cref="Cue.By"/>.
/// </summary>
static class GagWords
{
    public static Reel Film(double seconds, params Cue[] cues) => new((float)seconds, [.. cues.SelectMany(cue => cue.Beats)]);

    /// <summary>Makes all these beats happen at this second, in this order.</summary>
    public static Cue At(double second, params Cue[] cues) => new Cue([.. cues.SelectMany(cue => cue.Beats)]).After(second);

    // -- things on the stage

    /// <summary>Steam, tears, fire and so on. The effect is hidden until something shows it.</summary>
    public static SceneObject Effect(Trace trace, Spot at = default, double size = 1, Color? color = null) =>
        at.Put(TraceLooks.Make(trace, (float)size, color)).Hidden();

    /// <summary>The person who acts in the film, usually the teacher, for methods that expect a thing.</summary>
    public static Role Actor => new();

    /// <summary>A bone of somebody other than the actor.</summary>
    public static Role BoneOf(SceneObject body, Bone bone) => new() { thing = body, bone = bone };

    // -- cuts: each shows her whole head and the given things

    public static Cue Wide(params Role[] things) => Cut(Framing.Wide, things);

    public static Cue Medium(params Role[] things) => Cut(Framing.Close, things);

    public static Cue CloseUp(params Role[] things) => Cut(Framing.Face, things);

    /// <summary>Cuts to a picture of these things alone.</summary>
    public static Cue Insert(params Role[] things) => Cut(Framing.Things, things).From(20, above: 22);

    static Cue Cut(Framing framing, Role[] things) =>
        new CutBeat
        {
            shot = new() { framing = framing, things = [.. things] },
        };

    public static Cue Shake(double degrees = 3) => new ShakeBeat { degrees = (float)degrees };

    public static Cue Flash(Color? color = null, double seconds = 0.2) =>
        new FlashBeat { color = color ?? Color.White.WithAlpha(0.55f), seconds = (float)seconds };

    public static Cue Hear(string sound, double volume = 1) => new SoundBeat { sound = sound, volume = (float)volume };

    /// <summary>A sound in the voice of the child that the player has chosen, such as "giggle".</summary>
    public static Cue HearChild(string sound) => new SoundBeat { sound = sound, isTheChilds = true };

    /// <summary>Sound, shake and a short flash that leaves the hit itself visible.</summary>
    public static Cue Bang(string sound, double degrees = 4) =>
        At(0, Hear(sound), Shake(degrees), Flash(Color.White.WithAlpha(0.22f), 0.08));

    // -- acting

    /// <summary>Plays a clip, or holds a pose such as "sit+face:m_shock", until the next clip or pose.</summary>
    public static Cue Plays(string clip, double speed = 1) => new ActBeat { clip = clip, speed = (float)speed };

    public static Cue Says(string line) => new SoundBeat { sound = line, isSpoken = true };

    /// <summary>Puts the actor in this place at once. Use it at the moment of a cut.</summary>
    public static Cue Stands(Spot at) => At(0, new MoveBeat { to = at.At }, new TurnBeat { angles = new(0, at.Yaw, 0) });

    /// <summary>The actor walks straight to this place, facing ahead. Her usual walk covers 1.3 metres a second.</summary>
    public static Cue Walks(Spot to, double seconds, string? clip = "march") =>
        At(
            0,
            [
                new MoveBeat
                {
                    to = to.At,
                    seconds = (float)seconds,
                    facesAhead = true,
                },
                .. clip == null ? (Cue[])[] : [Plays(clip)],
            ]
        );

    /// <summary>The actor moves to this place without turning, as when stepping back, sliding on ice or flying through the air.</summary>
    public static Cue Slides(Spot to, double seconds, double arc = 0) =>
        new MoveBeat
        {
            to = to.At,
            seconds = (float)seconds,
            arc = (float)arc,
        };

    public static Cue Turns(double yaw, double seconds = 0.3) => new TurnBeat { angles = new(0, (float)yaw, 0), seconds = (float)seconds };

    public static Cue TurnsToCamera(double seconds = 0.6) => new TurnBeat { toCamera = true, seconds = (float)seconds };

    public static Cue LooksAt(Role what) => new LookBeat { at = what };

    /// <summary>
    /// Puts a palm or a sole on a thing or a place, and keeps it there.
    /// A limb stretches by a third at most, so bring the actor close to the goal first.
    /// </summary>
    /// <param name="beside">The offset from the goal in metres: to its right, up and ahead.</param>
    /// <param name="turns">True to turn the hand with the thing, fingers forward and thumb up, as when holding a child.</param>
    public static Cue Reaches(Bone limb, Role goal, double seconds = 0.3, Spot beside = default, bool turns = false) =>
        new ReachBeat
        {
            limb = limb,
            goal = goal,
            beside = beside.At,
            turns = turns,
            seconds = (float)seconds,
        };

    /// <summary>The limb follows the clip again. Use this before you hang the thing that it was reaching for on that same limb.</summary>
    public static Cue LetsGo(Bone limb, double seconds = 0.15) => new ReachBeat { limb = limb, seconds = (float)seconds };

    /// <summary>She looks at the thing, over her shoulder if it is behind her.</summary>
    public static Cue LooksRoundAt(Role what) => new LookBeat { at = what, overShoulder = true };

    public static Cue LooksAtCamera() => new LookBeat { atCamera = true };

    public static Cue LooksAway() => new LookBeat();

    // -- what things do

    public static Cue Show(params Role[] things) => new([.. things.Select(thing => new SwitchBeat { who = thing, on = true })]);

    public static Cue Hide(params Role[] things) => new([.. things.Select(thing => new SwitchBeat { who = thing })]);

    /// <summary>The thing flies to a place while it turns by `spin` degrees. If it was hanging on her, it comes off.</summary>
    public static Cue Flies(Role thing, Spot to, double seconds = 0.6, double arc = 0.5, double spin = 360) =>
        new MoveBeat
        {
            who = thing,
            to = to.At,
            seconds = (float)seconds,
            arc = (float)arc,
            spin = new((float)spin, 0, 0),
        };

    /// <summary>The thing flies to a bone or another thing, even if its target moves in the meantime.</summary>
    public static Cue FliesOnto(Role thing, Role onto, double seconds = 0.6, double arc = 0.5, double spin = 0, double above = 0) =>
        new MoveBeat
        {
            who = thing,
            onto = onto,
            to = new(0, (float)above, 0),
            seconds = (float)seconds,
            arc = (float)arc,
            spin = new((float)spin, 0, 0),
        };

    public static Cue Moves(Role thing, Spot to, double seconds = 0.4) => Slides(to, seconds).By(thing).Eased(Ease.InOutSine);

    /// <summary>The thing drops to this place and bounces.</summary>
    public static Cue Falls(Role thing, Spot to, double seconds = 0.7) => Slides(to, seconds).By(thing).Eased(Ease.OutBounce);

    /// <summary>Turns the thing by these angles, in degrees, about its own axes.</summary>
    public static Cue Spins(Role thing, double pitch, double yaw, double roll, double seconds = 0.3) =>
        new TurnBeat
        {
            who = thing,
            angles = new((float)pitch, (float)yaw, (float)roll),
            isAdded = true,
            seconds = (float)seconds,
        };

    /// <summary>
    /// Scales a thing. If it belongs to the film, it keeps its new size; if not, it gets its old size back when the film is over.
    /// </summary>
    public static Cue Grows(Role thing, double size, double seconds = 0.3) => Grows(thing, new Vector3((float)size), seconds);

    public static Cue Grows(Role thing, Vector3 size, double seconds = 0.3) =>
        new SizeBeat
        {
            who = thing,
            size = size,
            seconds = (float)seconds,
        };

    /// <summary>The thing appears from nothing, and swells a little too far before it settles.</summary>
    public static Cue Pops(Role thing, double size = 1, double seconds = 0.25) => At(0, Grows(thing, 0.01, 0), Grows(thing, size, seconds));

    public static Cue Wobbles(Role thing, double amount = 0.15, double seconds = 1, double timesASecond = 4) =>
        new WobbleBeat
        {
            who = thing,
            amount = (float)amount,
            seconds = (float)seconds,
            timesASecond = (float)timesASecond,
        };

    /// <summary>
    /// Animates the parts of the thing with keyframes such as "0 Lid turn 0 0 0 | .3 Lid turn -80 0 0 back"; "." is the thing itself.
    /// </summary>
    public static Cue Acts(Role thing, string keys) => new PartsBeat { who = thing, keys = keys };

    /// <summary>Shows dust, a splash or sparks once, at a place.</summary>
    public static Cue Burst(Trace trace, Spot at, double size = 1, Color? color = null) =>
        Effect(trace, at, size, color) is var burst ? At(0, Hide(burst), Show(burst)) : new();

    /// <summary>
    /// Coloured light from a potion, a screen or lightning.
    /// It lights up everybody near it, and in a film also the room behind them. Show and hide it with beats.
    /// </summary>
    /// <param name="fades">Seconds until the light has faded; 0 if it doesn't fade.</param>
    public static SceneObject Light(Color color, Spot at = default, double strength = 1, double reach = 3, double fades = 0) =>
        at.Put(new("Light"))
            .With(
                new Gleam
                {
                    Colors = [color],
                    Strength = (float)strength,
                    Reach = (float)reach,
                    Seconds = (float)fades,
                }
            )
            .Hidden();

    // -- things that stay on her

    /// <summary>From now on, the thing hangs on a bone or another thing, `at` metres to its right, above it and ahead of it.</summary>
    public static Cue Hangs(Role thing, Role on, Spot at = default, double pitch = 0, double roll = 0) =>
        new HangBeat
        {
            who = thing,
            on = on,
            at = at.At,
            angles = new((float)pitch, at.Yaw, (float)roll),
        };

    /// <summary>From now on, the thing follows a bone or another thing, at its current distance.</summary>
    public static Cue Sticks(Role thing, Role to) =>
        new HangBeat
        {
            who = thing,
            on = to,
            keepsPlace = true,
        };

    /// <summary>
    /// Puts tears, steam or stars in their usual place on a body.
    /// If they must be hidden again later, pass an <see cref="Effect"/> instead.
    /// </summary>
    public static Cue Wears(Trace trace, double size = 1, Color? color = null, SceneObject? body = null) =>
        Wears(Effect(trace, default, size, color), body);

    public static Cue Wears(SceneObject effect, SceneObject? body = null)
    {
        var (bone, at) = TraceLooks.PlaceOf(Enum.Parse<Trace>(effect.Name));
        return Hangs(effect, new Role { thing = body, bone = bone }, at);
    }

    /// <summary>Colours a face or a thing evenly, like a blush. For anything that splashes or dusts her, use the methods below.</summary>
    public static Cue Stain(Color color, Stained part = Stained.All, double seconds = 0) =>
        new StainBeat
        {
            color = color,
            part = part,
            seconds = (float)seconds,
        };

    /// <summary>Blots of paint, soup, yolk or mud cling to her and run down.</summary>
    /// <param name="covers">The fraction of her that is covered: 0.4 is a few blots, 0.7 a bucket.</param>
    public static Cue Splashed(Color color, double covers = 0.55, Stained part = Stained.All) =>
        Dirty(Clinging.Splashes, color, covers, part, runs: 2.5);

    /// <summary>Clothes soaked with clear water, which runs down.</summary>
    public static Cue Drenched(double covers = 0.6) => Dirty(Clinging.Water, Color.White, covers, Stained.Clothes, runs: 2.5);

    /// <summary>Powder, sand or chalk on a body.</summary>
    public static Cue Dusted(Color color, double covers = 0.6, Stained part = Stained.All) => Dirty(Clinging.Dust, color, covers, part, 0);

    public static Cue Frosted(double covers = 0.5, Stained part = Stained.All) => Dirty(Clinging.Frost, "E6F6FF", covers, part, runs: 1);

    static Cue Dirty(Clinging kind, Color color, double covers, Stained part, double runs) =>
        new DirtBeat
        {
            kind = kind,
            color = color,
            covers = (float)covers,
            part = part,
            seconds = (float)runs,
        };

    /// <summary>
    /// Changes her clothes or hair to a material from a static field such as <c>Vorla.Dyes.With("Pink", "bun: ff7ab8").Cloth</c>.
    /// </summary>
    public static Cue Dress(Material cloth) => new StainBeat { material = cloth, part = Stained.Clothes };

    /// <summary>Pale ash from bun to boots, smudges on the face, and smoke. She is never dark all over.</summary>
    public static Cue Soot() => At(0, Dusted("B9BECB", 0.62, Stained.Clothes), Dusted("57505E", 0.6, Stained.Face), Wears(Trace.Smoke));

    /// <summary>Dark smudges here and there, from an electric shock or a rocket, not from an explosion.</summary>
    public static Cue Singed() => At(0, Dusted("4C4556", 0.4, Stained.Clothes), Dusted("57505E", 0.4, Stained.Face));

    // -- everything else

    /// <summary>Calls an operation that her clips can call too, such as "EnableStarsOnHead".</summary>
    public static Cue Event(string operation, object? argument = null) => new CallBeat { operation = operation, argument = argument };

    public static Cue Calls(params Call[] calls) => new CallBeat { calls = new(calls) };
}
