/*
 * Puts the hammer mode's scene together from templates, meshes built in code and components. The
 * order matters: the hammer comes first because each hole needs it, then the holes, then the
 * round, which lists both as gone meanwhile, and last the screens, which write their labels into
 * the round. Hole gives each spot in Booth.Holes its own collider, effects and full set of guests,
 * and Rising prepares one guest for one hole.
 */
using Content.Gags;
using Content.People;
using Content.Scenes;
using Content.Teaser;
using static Content.Teaser.Stagecraft;

namespace Content.Bonkfest;

/// <summary>The hammer mode: a fairground booth with eleven holes on three steps, and seven guests who can pop out of any hole.</summary>
static class BonkfestScene
{
    /// <summary>Somebody who pops up out of the holes.</summary>
    /// <param name="Size">The body's scale, chosen so that all heads are about the same size.</param>
    /// <param name="Rim">The height on the body that is level with the hole.</param>
    /// <param name="Moves">The prefix of the names of the guest's animation clips.</param>
    sealed record Guest(Func<SceneObject> Body, float Size, float Rim, string Moves, string Cry, Bun? Bun = null);

    /// <summary>A bun like Dame Vorla's, which tricks a hasty player.</summary>
    /// <param name="At">Where the bun sits, relative to the head joint.</param>
    sealed record Bun(int FromLevel, Vector3 At, float Size);

    static Bun ChildsBun(int fromLevel) => new(fromLevel, new(0, 0.37f, -0.02f), 1.55f);

    /// <summary>
    /// Her hands this one skeleton to each copy it makes, so a change here shows in the holes and
    /// in the film SheGivesUp alike.
    /// </summary>
    static readonly Biped herBones = new(Vorla.Bones.Measures, Vorla.Skirt) { HeadScale = 1.5f };

    /// <summary>The guests, in the order of <see cref="CharacterCreator.Characters"/>.</summary>
    static readonly Guest[] guests =
    [
        new(Her, 1.3f, 1.24f, "bonk_vorla", "teaser_ow"),
        new(() => Copy("People/Jory"), 1.9f, 0.68f, "bonk_child", "jory_ouch", ChildsBun(fromLevel: 3)),
        new(() => Copy("People/Welna"), 1.9f, 0.68f, "bonk_child", "welna_ouch", ChildsBun(fromLevel: 4)),
        new(() => Copy("People/Pudrick"), 1.8f, 0.6f, "bonk_child", "pudrick_scream"),
        new(() => Copy("People/Cat"), 2.8f, 0.16f, "bonk_pet", "cat_yowl", new Bun(FromLevel: 2, new(0, 0.13f, 0), 1)),
        new(() => Copy("People/Dog"), 2, 0.28f, "bonk_pet", "dog_whine", new Bun(FromLevel: 5, new(0, 0.14f, 0), 1.2f)),
        new(School.Pupils.Class[3].Figure, 1.9f, 0.68f, "bonk_child", "kid_ouch", ChildsBun(fromLevel: 4)),
    ];

    /// <summary>
    /// Shared by the eleven holes. The stay shrinks from 1.2 in the first entry to 0.7 in the
    /// sixth.
    /// </summary>
    static readonly LevelDataScriptable levels = new()
    {
        MiniGameInfo = [.. ((float[])[1.2f, 1.2f, 1.05f, 0.9f, 0.8f, 0.7f]).Select(stay => new LevelInfo { characterStayTime = stay })],
    };

    [Scene("Bonkfest")]
    static IEnumerable<SceneObject> Scene()
    {
        var eye = new SceneObject("Camera") { Tag = "MainCamera", LocalPosition = new(0, 4.1f, -7.1f) };
        eye.LocalAngles = new(18.6f, 0, 0);
        // KeepsBoothInView overwrites this angle using its own constant View, so change both
        // together. At 16:9 it stays 32, since 1.5 * 9 / 16 is below 1; at 4:3 the factor is 1.125
        // and the angle 36.
        eye.Add(new Camera { FieldOfView = 32 });
        eye.Add<KeepsBoothInView>();
        eye.Add(
            new Sky
            {
                Sun = new(26, 22),
                SunTint = new(1, 0.85f, 0.66f),
                SunStrength = 1.5f,
                Exposure = 0.95f,
            }
        );

        // Mallet finds these parts by their place, the hammer as child 0 and the sight as child 1,
        // so their order must stay.
        var hand = Group("Hammer", default, Prop(Booth.Mallet), Prop(Booth.Sight)).Add<Mallet>();
        var holes = new SceneObject("Holes");
        holes.Add(new PopUpPointsController { popUpPoints = [.. Booth.Holes.Select(at => Hole(holes, at, hand))] });
        var round = new SceneObject("Round").Add(
            new MiniGameControllers
            {
                gameTime = 30,
                theirTurn = TheirTurn.Film(),
                sheGivesUp = SheGivesUp.Film(),
                goneMeanwhile = [holes, hand.Object],
            }
        );
        // The calls are added after construction because they need round itself. The film
        // theirTurn leads to the page for a loss, and sheGivesUp to the one for a win.
        round.theirTurn.onEnd.Add(Call.To(round, r => r.ShowGameOver()));
        round.sheGivesUp.onEnd.Add(Call.To(round, r => r.ShowLevelComplete()));
        return
        [
            .. Lasting.Things(),
            LevelSounds.Effects(),
            eye,
            Booth.Build(),
            round.Object,
            round.theirTurn.Object,
            round.sheGivesUp.Object,
            holes,
            hand.Object,
            BonkfestScreens.Build(round),
        ];
    }

    /// <summary>
    /// BearsTheMarks reads the current round whenever she is enabled, so she may only be shown
    /// while a MiniGameControllers instance exists.
    /// </summary>
    public static SceneObject Her()
    {
        var her = Copy("People/Vorla");
        her.Get<Figure>()!.Skeleton = herBones;
        her.Add(
            new BearsTheMarks
            {
                ruffled = [Worn(her, Stains.StrayHairs, Bone.Hair)],
                battered = [Worn(her, Stains.CrackedLens, Bone.Glasses)],
            }
        );
        return her;
    }

    static SceneObject Hole(SceneObject holes, Vector3 at, Mallet hand)
    {
        var hole = holes.Part("Hole", at).Hidden();
        hole.Add(new BoxCollider { Center = new(0, 0.62f, 0), Size = new(0.9f, 1.3f, 0.6f) });
        // DrawsTheHammer acts on being enabled, so the blow has to start hidden; each time it is
        // shown, the mallet lands 0.76 above the hole.
        var blow = hole.Part("Blow", new(0, 0.76f, -0.1f)).Hidden();
        blow.Add(new DrawsTheHammer { hammer = hand });
        var hammer = hole.Add(
            new HammerController
            {
                miniGameHammer = blow,
                hitEffects =
                [
                    Effect(0, "Oops!", Tone.Tomato),
                    Effect(1, "BONK!", Tone.Honey, Giving(Trace.Pow, (0, 0, 0.2), 1.6), Giving(Trace.Stars, default, 1.6)),
                ],
            }
        );
        hole.Add(
            new CharacterCreator
            {
                players = [.. guests.Select(guest => Rising(hole, guest))],
                MiniGameLevelInfo = levels,
                hammerController = hammer,
            }
        );
        return hole;

        SceneObject Effect(int number, string word, Tone tone, params SceneObject[] parts)
        {
            // The script finds its children by name: "Stars" is the group made here, empty for
            // "Oops!", and "Word" is the sheet that Exclaim adds below.
            var effect = hole.Part(word, new(0, 0.95f, 0))
                .With(Group("Stars", default, parts))
                .Acting("0 Word show 1 | .55 Word show 1 | .56 Word show 0 | 0 Stars show 1 | .6 Stars show 1 | .61 Stars show 0")
                .Hidden();
            effect.Add<AudioSource>();
            effect.Add(new MiniGameSounds { hitSounds = [Clip("ui_deny"), Clip("bonk")], soundNum = number });
            BonkfestScreens.Exclaim(effect, word, tone);
            return effect;
        }
    }

    static SceneObject Rising(SceneObject hole, Guest guest)
    {
        var body = guest.Body().Hidden();
        // The body is lowered until its rim is level with the hole: Dame Vorla's 1.24 times 1.3
        // puts her origin 1.61 below it. Pets also move back by 0.22, which hangs on the exact
        // prefix "bonk_pet".
        var up = new Vector3(0, -guest.Rim * guest.Size, guest.Moves == "bonk_pet" ? 0.22f : 0);
        body.Under(hole);
        body.LocalScale = new(guest.Size);
        body.LocalAngles = new(0, 180, 0);
        body.Get<Animator>()!.Rules = RulesOf(guest);
        body.Add<Cries>();
        if (guest.Bun is { } bun)
        {
            var worn = Cast.Mount(body, "Borrowed bun", Bone.Head, bun.At).With(Prop(Booth.Bun, default, bun.Size)).Hidden();
            body.Add(new BorrowsHerBun { FromLevel = bun.FromLevel, bun = worn });
        }
        // The guest starts 1.7 below the final place, for Dame Vorla 3.31 below the hole, which
        // the front step's 3.4 boards still cover. OutBack shoots a little past the end and
        // settles back. The tween follows the time scale, so a stopped clock halts it.
        body.Add(
            new MoveTween
            {
                shouldResetStartPos = true,
                ignoreTimeScale = false,
                StartPos = up - new Vector3(0, 1.7f, 0),
                EndPos = up,
                EaseType = Ease.OutBack,
            }
        );
        return body;
    }

    /// <summary>
    /// The text is filled in for each guest: for the cat, isHit plays bonk_pet_hit and calls Cry
    /// with cat_yowl at .05, and otherwise bonk_pet plays. A new prefix therefore needs both clips.
    /// The arms have a layer of their own, so bonk_squeezes can run alongside.
    /// </summary>
    static AnimatorRules RulesOf(Guest guest) =>
        AnimatorRules.Read(
            guest.Moves,
            $"""
            switch isHit isMoving
            isHit=1 Bonked = {guest.Moves}_hit, 1, 0 | .05 @Cry {guest.Cry}
            Up = {guest.Moves}, 1, 0
            layer Arms arms
            isMoving=1 Squeezes = bonk_squeezes, 1, 0
            Free =
            """,
            Cast.Moves.Clip
        );
}
