using Content.Gags;
using Content.HouseParts;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static TaskName;

namespace Content.Levels;

/// <summary>She secretly practises ballet in a room behind the cellar wall, and he takes a picture of her.</summary>
static class HerSecret
{
    const double Cellar = -Plan.StoreyHeight;

    static readonly Spot slab = On(1.2, Cellar, 17.9, 135),
        wall = On("secretchamber/dance").Floor,
        viewpoint = On(13.1, Cellar, 10.4, 90),
        stage = On(14.3, Cellar, 10.05, 275),
        corner = On(14, Cellar, 11.2, 215);

    [Template("Levels/Ep1Lvl10Secret")]
    static SceneObject Build()
    {
        var handle = Prop(SecretArt.Lever);
        var lifted = Slab(handle);
        var pulled = Lever(handle).After(lifted);
        var (gallery, entered, snapped) = Chamber();
        // The house's own panel in front of the secret door disappears when it touches an object of the same name, such as this one.
        // The level has a panel of its own there, which the lever opens.
        var twin = Volume("SecretPanel", On(9.9, Cellar, 11), new(0.6f, 2, 1));
        var gone = new Deed(Group("She has left", default)) { Guide = lifted.Guide };
        gone.Object.Add(new OnceSheIsUp { mark = gone.Done });

        return Level(
            "Ep1Lvl10Secret",
            playerAt: Start.Path,
            herDay: [Does(StandAndCheckHerNails4).For(45), Does(HappyToWatchTv).For(80), SitAndUseLaptop1],
            glimpse: slab.Around(0.6),
            comesLookingAfter: 150,
            locks: [Locked(Door.Basement, doorKeyColor.GREEN)],
            steps:
            [
                new("Get the green cellar key from the vegetable bed", "the side garden, by the scarecrow", Key()),
                WaitsInHiding("Wait till she leaves the cellar", gone) with
                {
                    IsOnTheWay = true,
                },
                new("Lift the slab", "the cellar, in the corner by the school desk", lifted),
                new("Pull the lever", "the cellar, under the slab", pulled) { KnowsPlace = true },
                new("Go through the open wall", "the room behind the cellar wall", entered) { KnowsPlace = true },
                new("Photograph her secret", "the room behind the cellar wall", snapped),
            ],
            parts: [Without("Slab"), twin, gallery]
        );
    }

    /// <summary>Done once he has the house's green key, or has got into the cellar some other way.</summary>
    static Deed Key()
    {
        var key = new Deed(Group("Green key", LyingAbout.GreenKey));
        key.Object.Add(new OnceCarried { item = ItemName.GREENDOORKEY, mark = key.Done });
        var below = Volume("Down the stairs", On(9.3, Cellar, 14), new(3, 3, 4));
        below.Add(new PlayerEnterEvents { OnTriggerEnterEvent = new(Call.Switch(key.Done, true)) });
        return key.Hides(below, Effect(Trace.Twinkles, LyingAbout.GreenKey.Up(0.1)).Shown());
    }

    /// <summary>The slab in the cellar floor swings up, and the lever for the secret door rises out of the hole.</summary>
    static Deed Slab(SceneObject handle)
    {
        // `SecretObject` always lifts the lever to four metres above its parent, so the parent is that far below the slab.
        const double Lift = 4;
        var lever = Group("Lever", (0, Lift - 0.8, 0), Prop(SecretArt.LeverFoot), Group("Pivot", (0, 0.2, 0), handle).Tipped(20));
        var lid = Group(
            "Hinge",
            slab.Ahead(-0.4),
            Prop(CellarThings.Slab.Mesh, (0, 0.01, 0.4), 1.2).Named("Lid"),
            Prop(Underside, (0, 0.005, 0.4), 1.2)
        );
        var lifted = Tap<SecretObject>("Lift the slab", slab.Up(0.9), near: 1.6);
        lifted.It.HiddenObject = lifted.It.mObject = lever.Hidden();
        var pit = Group("Pit", slab, Prop(SecretArt.Hole), Group("Shaft", (0, -Lift, 0), lever));
        pit.SetParent(lifted.Object);
        var swings = Film(1, Spins(lid, -100, 0, 0, 0.5), Burst(Trace.Dust, slab.Up(0.1)), Hear("garage_door"));
        return lifted.Then(Meanwhile(swings)).Hides(Effect(Trace.Glints, slab.Up(0.15), 3).Shown());
    }

    /// <summary>The underside of the slab that he lifts. The house's own slab never moves, so it has none.</summary>
    static void Underside(MeshBuilder m)
    {
        m.Use(Pictures.Surfaces.Flags, "9A8E8A");
        m.Box(0, 0, 0, 0.9, 0.02, 0.64, 0.006);
    }

    static Deed Lever(SceneObject handle)
    {
        // The lever gives the panel a quarter turn to the right. The panel hangs upside down, so that it swings away from the stairs.
        var panel = Prop(CellarThings.Panel.Mesh, (-1.1, 0, 0)).Tipped(0, 180);
        panel.Add(new BoxCollider { Center = new(0, 1.37f, 0.07f), Size = new(2.2f, 2.74f, 0.14f) });
        var hinge = Group("Hinge", default, panel);
        Group("False wall", On(9.92, Cellar, 9.9, 270), hinge).Tipped(0, 180);

        var latch = Volume("Latch", On(10, Cellar, 11), new(0.4f, 1.5f, 0.4f)).Add<OpenDoorBasement>();
        var unlatches = new SceneObject("Unlatch")
            .Hidden()
            .Add(new TestSceneEvent { DoorOpenEvents = new(Call.To(latch, l => l.OpenDoor())) });
        var pulled = Tap<Interactable>("Pull the lever", slab.Up(0.9), near: 1.6);
        var lever = new SceneObject("Gears").Add(new DoorLiver { panel = handle, secretDoor = hinge });
        var watched = Film(
            3.2,
            At(0, Calls(Call.To(lever, l => l.onCollection())), Hear("gun_reload"), Insert(slab.Up(0.4).Around(0.6))),
            At(0.8, Insert(On(9.9, Cellar + 1.3, 11, 290).Around(1.2)).From(0, above: 0), Hear("garage_door"), Shake()),
            At(1.8, Show(unlatches.Object), Hear("door_creepy"))
        );
        var look = watched.On(new Punchline { takesScreen = true, handsBack = true }, "The wall opens");
        look.actor = look.Object;
        look.onEnd = new(Call.Switch(look.Object, false));
        look.Object.Add<ToggleHUD>();
        return pulled.Then(look.Object);
    }

    static (SceneObject Gallery, Deed Entered, Deed Snapped) Chamber()
    {
        var south = Prop(SecretArt.SouthWall, On(14.2, Cellar, 9.2));
        var gallery = Group("Gallery", default, Prop(SecretArt.EastWall, wall), south);

        // In the doorway the game takes over and makes him run up to the pictures on the wall.
        var runs = Volume("Before the pictures", viewpoint, new(2.6f, 2, 0.5f)).Add(new PlayerRunPoint { waitBeforeExec = 0 });
        var entered = Reach("The chamber", On(11.3, Cellar, 10.6), 0.4, 2.6).Then(runs.Object);

        var sheet = Sheets.Sheet("Flash", SheetLayer.Effects);
        var light = sheet.Cover("Light", Color.White.WithAlpha(0)).Get<Image>()!;
        sheet.Add(
            new FadeInOut
            {
                flash = light,
                startDelay = 0,
                speed = 12,
            }
        );
        var snapped = Tap<Interactable>("Take a picture", viewpoint.Shifted(0, 1.2, 1), near: 2.2).Then(sheet).Sounds("camera");

        // After the film, this area wins the level as soon as it touches him. It is so large that he is in it wherever he is standing.
        var proof = Volume("Her secret is out", viewpoint, new(12, 3, 12)).Hidden();
        proof.Add<CheckPoint>();
        var film = CaughtOnTiptoe(south).On(new LevelFilm { takesScreen = true, onEnd = new(Call.Switch(proof, true)) }, "Film");
        return (gallery.With(entered), entered, snapped.Then(0.4, film.Object));
    }

    /// <summary>
    /// He laughs at the pictures of her as a ballerina. Then she twirls in herself with her eyes shut, and he photographs her.
    /// She is horrified, until she sees how good she looks.
    /// </summary>
    static Reel CaughtOnTiptoe(SceneObject fame)
    {
        var child = TheChild(On(14, Cellar, 10.7, 120));
        var camera = Prop(SecretArt.InstantCamera).Hidden();
        var pompon = Prop(SecretArt.Pompon).Hidden();
        var tutu = Prop(SecretArt.Tutu).With(pompon).Hidden();
        var developing = Prop(SecretArt.Photo);
        developing.Get<Model>()!.Opacity = 0;
        developing.Add(new ImageEffect { startDelay = 0, speed = 2.5f });
        var held = corner.Facing(262).Shifted(0, 1.6, -0.2);
        var photo = Group("Photo", corner.Facing(262).Shifted(0, 0.9, 0.4), Prop(SecretArt.BlankPhoto), developing).Hidden();
        return Film(
            8.6,
            At(0, Stands(On(10.2, Cellar, 11, 90)), Dress(SecretArt.Pink), Hangs(tutu, Bone.Hips, (0, 0.08, 0))),
            At(0, Show(child), Plays("child_laugh").By(child), HearChild("giggle")),
            At(0, Insert(wall.Shifted(-0.3, 1.6, 0.6).Around(1.15)).From(22, above: 0).Room(0.9)),
            At(1.3, Stands(corner).By(child), Plays("secret_aims").By(child), Hangs(camera, child, (0, 0.78, 0.3))),
            At(1.3, Reaches(Bone.LeftHand, camera, 0, (-0.17, 0, 0)).By(child), Reaches(Bone.RightHand, camera, 0, (0.17, 0, 0)).By(child)),
            At(
                1.3,
                Stands(stage.Shifted(0, 0, 1)),
                Plays("secret_dance"),
                Slides(stage, 1.2),
                Spins(Actor, 0, 360, 0, 0.7),
                Hear("piano_3")
            ),
            At(1.3, Wide(camera, stage.Up(1.2).Around(1.1)).From(0, above: 0).Room(0.9), Says("vorla_hum_3")),
            At(
                3.3,
                Hear("camera"),
                Flash(Color.White.WithAlpha(0.7f), 0.15),
                Burst(Trace.Pow, corner.Shifted(0, 0.95, 0.45), 0.7, "FFFFFF")
            ),
            At(3.4, Plays("secret_seen"), Says("vorla_gasp"), Shake()),
            At(4.1, Hide(camera, fame), Medium(tutu).From(0, above: 0), Says("vorla_scream")),
            At(
                5,
                Medium(held.Around(0.5), BoneOf(child, Bone.Head)).From(0, above: 0).Room(0.95),
                Pops(photo, 1, 0.5),
                Moves(photo, held, 0.5),
                Hear("vending")
            ),
            At(5.2, Plays("secret_shows").By(child)),
            At(
                5.2,
                Reaches(Bone.LeftHand, photo, 0.3, (-0.3, -0.4, 0.05)).By(child),
                Reaches(Bone.RightHand, photo, 0.3, (0.3, -0.4, 0.05)).By(child),
                Turns(262).By(child)
            ),
            At(
                6.6,
                Medium(photo, BoneOf(child, Bone.Head)).From(0, above: 0).Room(0.9),
                // She reaches for the photo, and then sees how good she looks in it.
                Plays("secret_studies"),
                LooksAt(photo),
                Says("vorla_hm")
            ),
            // For want of anything better, she hides behind her tutu.
            At(7.5, Hangs(tutu, Bone.Chest, (0, -0.12, 0.3), pitch: 90), Hear("cloth"), Says("vorla_gasp"), LooksAtCamera()),
            At(7.5, Reaches(Bone.LeftHand, tutu, 0, (0.42, 0, 0.1)), Reaches(Bone.RightHand, tutu, 0, (-0.42, 0, 0.1)), Show(pompon)),
            At(7.5, Plays("secret_hides"), Stain("ffd2d2", Stained.Face, 0.3)),
            At(7.5, CloseUp(photo, BoneOf(child, Bone.Head)).From(0, above: 0).Room(0.86)),
            At(8.1, HearChild("giggle"))
        );
    }
}
