/*
 * Builds the object tree for the cat's levels in one pass, where later steps use what earlier ones
 * returned: the screen and its pad go to the cat, then the cat, the teacher and the dog go to the
 * hub. The films share one camera, while the dog and the events get their own from Lens. The hint
 * trail, the pages and the lessons are attached to the screen once the hub exists, and the pages
 * need the arcade as well.
 */
using Content.Levels;
using Content.School;
using Whiskrun;
using Hub = Whiskrun.GameManager;

namespace Content.CatMode;

/// <summary>The scene in which the cat's levels are played: her house, its three inhabitants, and the screens.</summary>
static class CatScene
{
    [Scene("GamePlayCat")]
    static IEnumerable<SceneObject> Build()
    {
        var ui = CatHud.Build(out var pad);
        var manager = new SceneObject("Cat manager");
        var people = new SceneObject("People");
        var films = Lens(manager.Part("Film camera"), order: 6).Add(new Viewfinder());
        var house = CatHouse.Build();
        var cat = CatPlayer.Build(people, ui, pad);
        var she = CatTeacher.Build(people, films);
        // The initializer runs before the hub is added, so the dog, the power-ups and the event
        // camera are built first. The teacher needs at least one waypoint, because the parent of
        // the first one becomes the holder.
        var hub = manager.Add(
            new Hub
            {
                playerController = cat,
                picker = cat.Get<ObjectPicker>()!,
                hiding = cat.Get<HideSystem>()!,
                teacherAiLocomotion = she,
                dog = CatDog.Build(people, Lens(manager.Part("Dog camera"), order: 4).Add(new Viewfinder())),
                waypointHolder = she.wayPointsData[0].Object.Parent!,
                environment = house.Get<EnvData>()!,
                PowerupsInEnv = PowerUps.InHouse(manager),
                eventCamera = manager.Add(new CameraTransition { eventCamera = Lens(manager.Part("Event camera"), order: 5) }),
                CostumeChangePrefeb = CatFilms.CostumeChange(manager, films),
                changeCostumePlace = manager.Part("Changing place", new(4.2f, 3.2f, 22.8f), yaw: 195),
                firstTimeTutorialVideo = Dolly.Opening(new(15, 1.7f, 19), new(14.8f, 0.5f, 22.6f), new(11.5f, 0.5f, 22.9f)),
            }
        );
        manager.Add(new ScreenFade { speedScale = 1.5f });
        manager.Add<LevelManager>();
        // The tracks are made once and start hidden. HintTrail.Pointer is an index into these 24,
        // so it has to stay below 24.
        SceneObject[] prints = [.. Enumerable.Range(0, 24).Select(_ => Prop(CatLooks.Track).Hidden().Under(manager))];
        prints[HintTrail.Pointer].Marked(CatPictures.Tracks);
        ui.tasks.trail = manager.Add(new HintTrail { prints = prints, boxes = [.. CatHouse.Boxes(house)] });
        var arcade = Arcade.Build(manager, films);
        CatHud.AddHerPicture(ui, manager);
        CatPages.Add(ui, hub, arcade);
        CatLessons.Add(ui, hub);
        return [.. Scenes.Lasting.Things(AdsOf.Cat), manager, CatSounds.Board(people), ui.Object, house, people];
    }

    /// <summary>A camera for films, switched off at first. It can't see the paws in front of the cat's eyes.</summary>
    static SceneObject Lens(SceneObject lens, int order)
    {
        lens.Tag = "MainCamera";
        lens.Add(
            new Camera
            {
                Order = order,
                FieldOfView = 56,
                LayerMask = ~Layers.Mask(Constant.LAYER.PLAYER),
            }
        );
        lens.Add<TakesTheScreen>();
        lens.Active = false;
        return lens;
    }
}
