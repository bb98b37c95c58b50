using Content.Gags;
using Content.Levels;
using Content.Menus;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;

namespace Content.FlagHunt;

/// <summary>Eight flags are spread over her house and garden. The base is the umbrella stand at the back door.</summary>
static class FlagHuntLevel
{
    /// <summary>The places where flags can stand, by part of her property. Each part gets one flag.</summary>
    // csharpier-ignore
    public static readonly Vector3[][] Places =
    [
        [new(3, 0, 18.2f),      new(1.4f, 0, 19.6f),   new(3.6f, 0, 12.2f)],    // living room, study
        [new(13.8f, 0, 22.3f),  new(11.2f, 0, 23),     new(14.8f, 0, 13.6f)],   // kitchen, dining room
        [new(3, 3.2f, 20.4f),   new(3.5f, 3.2f, 15),   new(4.4f, 3.2f, 11)],    // bedroom, bathroom, the children's room
        [new(12.4f, 3.2f, 21),  new(12, 3.2f, 16.5f),  new(12, 3.2f, 10.8f)],   // guest room, dressing room, sweets room
        [new(4, -3.2f, 14),     new(6, -3.2f, 11.4f),  new(3.4f, -3.2f, 16.4f)], // cellar
        [new(8, 0, 34),         new(20, 0, 28),        new(17.6f, 0, 14)],      // front garden, drive
        [new(-4.6f, 0, 17),     new(-3, 0, 23),        new(-2, 0, 7)],          // west garden
        [new(14, 0, 3),         new(3.6f, 0, 2),       new(14, 0, -5)],         // back garden
    ];

    /// His base, to which he brings the flags. It is on the side of the back door where no plant is in his way.
    static readonly Spot home = (9.3, 0, 9.75);

    [Template("EventsBasedLevels/Level1")]
    static SceneObject Build()
    {
        SceneObject[][] flags = [.. Places.Select(places => places.Select(Flag).ToArray())];
        var level = Level(
            "Level1",
            // Unused, because a hunt begins where the player is created, beside his base.
            playerAt: Start.BackGarden,
            herDay: [TaskName.LookIntoMirror1, TaskName.WatchPortrait1],
            steps: [new("Collect flags", "every room"), new("Bring them to the base", "the hall")],
            parts:
            [
                .. flags.Select(oneOf => Group("Flag places", default, oneOf).With(new EnableRandomObject { AllObjects = oneOf })),
                RadarFor(MenuStickers.Flag, flags.SelectMany(oneOf => oneOf)),
            ]
        );
        // `LevelSteps` would always show the first unfinished step, but here the instruction depends on what he is carrying.
        level.Get<LevelSteps>()!.Enabled = false;
        return level;
    }

    static SceneObject Flag(Vector3 at)
    {
        var flag = Item(ItemName.Flag, at);
        flag.LocalScale *= 2.2f;
        flag.Get<ItemCollection>()!.isInventoryItem = false;
        flag.InChildren<Model>()!
            .Object.Add(
                new ChangeOutlineScript
                {
                    shouldAnimate = true,
                    speed = 0.04f,
                    limit = 0.025f,
                }
            );
        var around = new SceneObject("Around it") { Layer = Layers.IgnoresRays };
        around.Add(new SphereCollider { IsTrigger = true, Radius = 0.25f });
        around.Add<FlagCollectionTrigger>();
        // A power-up shows this picture over the flag, even through walls.
        // It hangs on an object without a model; otherwise it would disappear while he looks at the flag.
        var seen = Group(SeenThroughWalls.Mark, (0, 0.35, 0)).Marked(MenuStickers.Flag).Hidden();
        flag.With(around, seen, Effect(Trace.Glints, (0, 0.4, 0)).Named("Glints"));
        flag.Child("Glints")!.Active = true;
        flag.Active = false;
        return flag;
    }

    /// <summary>The base, to which he brings the flags. It is part of the game scene, not of a level.</summary>
    public static SceneObject Base(GameManager hub)
    {
        var match = hub.flagManager!;
        var stand = Prop(Stand, home);
        stand.Layer = Layers.Number(Constant.LAYER.ITEMS);
        stand.Add(
            new FlagsPlacer
            {
                toolTipTex = "Your base",
                dependencyItems = [ItemName.Flag],
                objectCollider = stand.Add(new BoxCollider { Center = new(0, 0.3f, 0), Size = new(0.45f, 0.6f, 0.45f) }),
            }
        );
        // Like the flags' marks, this one stays visible even while he is looking straight at it, or at a wall in front of it.
        var mark = Group("Way home", home.Up(1)).Marked(Screens.HudStickers.Home);
        // Flags are safe once he brings them into this area. It ends at the walls, so that he can't reach it from behind them.
        var ring = Volume("Base", home.Shifted(-0.25, 0, 0.25).At, new(1.4f, 2, 1.4f));
        ring.Add<FlagBase>();

        match.dummySpawnPoints = [.. Places.Select((_, i) => Prop(ItemName.Flag, home.Facing(i * 135).Ahead(0.07).Up(0.15), 2).Tipped(14))];
        foreach (var flag in match.dummySpawnPoints)
            flag.Active = false;
        hub.checkpoint = Group("Checkpoint", home.Shifted(-0.7, 0, 0.6));
        hub.FlagPlacerConfetti = Effect(Trace.Sparks, home.Up(1));
        var all = Group(
            "Base of the flag hunt",
            default,
            [stand, mark, ring, hub.checkpoint, hub.FlagPlacerConfetti, .. match.dummySpawnPoints]
        );
        all.Add(new Body { IsFixed = true });
        return all;
    }

    static void Stand(MeshBuilder m)
    {
        for (var ring = 0; ring < 3; ring++)
        {
            m.Use(Surfaces.Satin, ring % 2 == 0 ? Palette.Teal : Palette.Ivory);
            m.Lathe(0, 0.02 + ring * 0.004, 0, [(0.8 - ring * 0.16, 0), (0.79 - ring * 0.16, 0.004), (0, 0.004)], 32);
        }
        m.Use(Surfaces.Gloss, Palette.Teal);
        m.Lathe(0, 0.02, 0, [(0.2, 0), (0.16, 0.08), (0.2, 0.46), (0.17, 0.46), (0.14, 0.3), (0, 0.3)]);
        m.Use(Surfaces.Metal, Palette.Gold);
        m.Lathe(0, 0.46, 0, [(0.2, 0), (0.22, 0.02), (0.2, 0.04), (0.17, 0.02)]);
    }

    // -- what the player has in his hands

    /// <summary>
    /// Gives the player the flags and the magnet that can appear in his hands, and the effects shown when a power-up begins.
    /// </summary>
    public static void Equip(SceneObject player)
    {
        var hands = player.Get<ItemsHolder>()!;
        for (var i = 0; i < Places.Length; i++)
        {
            var flag = Copy($"PlayerHandItems/{ItemName.Flag}");
            flag.LocalAngles = new(i / 4 * 12, i * 20, (i % 4 - 1) * 14);
            flag.Active = false;
            // Only he can see the flags in his hand.
            // That hand is drawn close to his eyes, so to everybody else the flags would seem to hang at his neck.
            foreach (var part in flag.AllInChildren<Model>(activeOnly: false))
                part.Object.Layer = Layers.Number(Constant.LAYER.PLAYERVISIBLELAYER);
            hands.itemsHolderTransform.With(flag);
        }
        hands.magnetInHand = Items.Grasp.Hold(Prop(Horseshoe), Grip.Fist, 0.16f, 0.1f);
        hands.magnetInHand.Active = false;
        hands.itemsHolderTransform.With(hands.magnetInHand);

        player.Add(
            new PlayerVFX_SFX
            {
                PowerupAudioSource = player.Get<AudioSource>()!,
                StealthVFX = Banner(PowerUpType.Stealth, "Under the sheet ...", "cloth"),
                SpeedVFX = Banner(PowerUpType.Sprint, "Laces tied!", "zip"),
                MagnetTimeline = Banner(PowerUpType.Magnet, "Hold still ...", "shrink_gun"),
                MagnetVFX = Banner(PowerUpType.Magnet, "Come to me!", "slide_whistle")
                    .With(new DisableMeWithDelay { delayBeforeDisable = 1.5f }),
                CheckpointVFX = Banner(PowerUpType.CheckpointWarp, "Poof!", "poof"),
                seeThroughVFX = Banner(PowerUpType.SeeThrough, "There they are!", "hint"),
                StartSpeedSFX = Line("sprint")!,
            }
        );

        SceneObject Banner(PowerUpType type, string says, string sound)
        {
            var banner = Screens.Banner.Of(FlagHuntLooks.PowerUps.GetData(type)!.icon!, says, sound, isAside: true).Hidden();
            banner.Under(player);
            return banner;
        }
    }

    static void Horseshoe(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Tube(
            [
                new(-0.05f, 0.12f, 0),
                .. Enumerable
                    .Range(0, 9)
                    .Select(i => new Vector3(-MathF.Cos(i * MathF.PI / 8), 1 - MathF.Sin(i * MathF.PI / 8), 0) * 0.05f),
                new(0.05f, 0.12f, 0),
            ],
            0.02
        );
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Bar((-0.05, 0.12, 0), (-0.05, 0.16, 0), 0.021);
        m.Bar((0.05, 0.12, 0), (0.05, 0.16, 0), 0.021);
    }
}
