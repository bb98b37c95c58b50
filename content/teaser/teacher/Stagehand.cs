namespace Content.Teaser;

/// <summary>Does what her clips ask for by name: puffs and props, sounds, her colour, her hands, and the view.</summary>
/// <remarks>Any movement can be cut short by the next, so each begins by clearing the stage of the previous one.</remarks>
sealed class Stagehand : Component
{
    /// <summary>The names of all states in which she just sits there begin with this word.</summary>
    public const string Rest = "Rest";

    /// <summary>Her clothes with blue hands, because the same picture colours both.</summary>
    static readonly Picture blueHands = People.Vorla.Dyes.With("Blue hands", "skin: 94c9ff").Cloth.Picture!;

    static readonly Dictionary<string, (Color Face, Picture? Clothes, Dirt? Dirt)> tints = new()
    {
        ["None"] = (Color.White, null, null),
        ["Angry"] = (new(1.05f, 0.74f, 0.78f), null, null),
        ["Cold"] = (
            new(0.6f, 0.96f, 1.42f),
            blueHands,
            new()
            {
                Kind = Clinging.Frost,
                Color = "E6F6FF",
                Share = 0.22f,
            }
        ),
        ["Singed"] = (
            Color.White,
            null,
            new()
            {
                Kind = Clinging.Dust,
                Color = "4E4658",
                Share = 0.4f,
            }
        ),
    };

    [Required]
    public Cameraman cameraman = null!;

    [Required]
    public ClipPlayer seat = null!,
        screw = null!;

    /// <summary>Things that disappear with the movement that showed them, and things that stay until she is washed.</summary>
    public List<SceneObject> passing = [],
        stains = [];

    public List<SceneObject> marks = [];

    Figure figure = null!;
    TeaserAnimationEvents events = null!;
    SceneObject pointer = null!;
    Tinted face = null!,
        clothes = null!;
    (Color Face, Picture? Clothes, Dirt? Dirt) tint = tints["None"];
    bool hasTouched;

    protected override void OnWake()
    {
        figure = Get<Figure>()!;
        events = Get<TeaserAnimationEvents>()!;
        pointer = Object.Part("Pointer");
        face = new(events.face);
        clothes = new(events.Body);
        Get<Animator>()!.Entered += (_, state) => Clear(state);
        Get<Animator>()!.Left += (_, state) =>
        {
            if (state == nameof(TeaserModeAnimations.Knock))
                events.RevertCameraEffectOnKnock();
        };
    }

    void Clear(string state)
    {
        foreach (var thing in passing)
            thing.Active = false;
        Tint("None");
        Frame("Whole");
        LetGo();
        figure.LooksAt = state.StartsWith(Rest) ? pointer : null;
    }

    protected override void OnLateFrame()
    {
        var (from, direction) = Camera.Main!.RayThrough(
            Input.Pointer == default ? new(Screen.Width / 2f, Screen.Height * 0.3f) : Input.Pointer
        );
        pointer.Position = from + direction;
        var share = MathF.Min(1, Time.Delta * 9);
        face.Towards(tint.Face, null, tint.Dirt, share);
        clothes.Towards(Color.White, tint.Clothes, tint.Dirt, share);
    }

    // -- what clips call

    /// A hat and frizzy hair don't fit on one head, so showing one hides the other.
    static readonly string[] coversHerHead = [nameof(HeadwearLooks.WinterHat), nameof(HeadwearLooks.Frizz)];

    /// <summary>Shows a thing, and plays its animation from the start.</summary>
    public void Show(string name)
    {
        Hide(name);
        if (coversHerHead.Contains(name))
            foreach (var other in coversHerHead)
                Hide(other);
        Thing(name).Active = true;
    }

    public void Hide(string name) => Thing(name).Active = false;

    public void Hear(string sound) => Sound.Play(Clip(sound));

    public void Say(string line) => TeaserDialoguePlayer.Instance.PlayDialogue(Clip(line));

    public void Frame(string view) => cameraman.Frame(view);

    public void Jolt(float degrees) => cameraman.Jolt(degrees);

    public void Tint(string name) => tint = tints[name];

    public void Seat(string clip) => seat.Play(clip);

    /// <summary>Plays a clip of the office chair, whose seat winds itself up towards the ceiling.</summary>
    public void Screw(string clip) => screw.Play(clip);

    public void RightHandTo(string mark) => Touch(Bone.RightHand, mark);

    public void LeftHandTo(string mark) => Touch(Bone.LeftHand, mark);

    public void LeftHandFree() => figure.Reaches(Bone.LeftHand, null, seconds: 0.15f);

    public void LetGo()
    {
        if (hasTouched)
            figure.LetsGo(0.12f);
        hasTouched = false;
    }

    /// <summary>Takes off everything that was ever thrown at her.</summary>
    public void Wash()
    {
        stains.Switch(false);
        events.DisableEgg();
        events.DisableCake();
        events.DisableBerryOnFace();
        events.EnableNormalMaterials();
    }

    void Touch(Bone hand, string mark)
    {
        hasTouched = true;
        figure.Reaches(hand, marks.Single(known => known.Name == mark), seconds: 0.2f);
    }

    SceneObject Thing(string name) => passing.Concat(stains).Single(thing => thing.Name == name);

    /// <summary>Lays a colour over whatever material a model is given.</summary>
    sealed class Tinted(Model model)
    {
        Material? own;
        Picture? picture;
        Color given,
            now = Color.White;

        public void Towards(Color wanted, Picture? other, Dirt? dirt, float share)
        {
            if (model.Material != own)
            {
                model.Material = own = model.Material!.Own();
                given = own.Tint;
                picture = own.Picture;
            }
            now = now.Towards(wanted, share);
            own!.Dirt = dirt;
            own.Picture = other ?? picture;
            own.Tint = new(given.R * now.R, given.G * now.G, given.B * now.B);
        }
    }
}
