/*
 * Builds the cafeteria, the play area and the library as scene objects, each returned by a method
 * with its own template path. A device starts in Rig, which makes its trigger, noise sphere, crowd
 * point, prop, sounds and hint arrow; the caller then sets riggedFx, explosionFx and trace on the
 * device it gets back. Rig has to come first, because these effects hang from the device's object
 * or prop. The slide differs: its effects hang from a separate part at the slide's own place. The
 * chest, cupboard, spring duck and locked doors are put together without Rig.
 */
using badStundent;
using Content.Gags;
using Content.Pictures;
using static Content.School.Effects;

namespace Content.School;

/// <summary>The three areas that a level can open, with the devices that can be rigged in them.</summary>
static class Devices
{
    [Template("School/Cafeteria")]
    static SceneObject Cafeteria()
    {
        var cafeteria = new SceneObject("Cafeteria");
        cafeteria.Part("Area", On(0, 0, -6.25)).Zone(new Vector3(12, 3, 9)).Tag = "Cafe";
        // Both queues are built here and kept in one component, because the queue manager below is
        // given that component and not the queues themselves.
        var lines = cafeteria.Add(
            new AreaFetcherScript
            {
                foodCounterOne = Line(cafeteria, QueuePointTypes.FoodCounter, Places.Counter, first: 1, places: 4),
                vendingMachine = Line(cafeteria, QueuePointTypes.VendingMachine, Places.Vending, first: 0.95f, places: 3),
            }
        );
        cafeteria.Add(new QueueManager { areaFetcherScript = lines });

        // The prop is raised by Places.CounterHeight, since the device's root stays on the floor.
        // The crowd's spot is turned by 180 degrees, so that the classmates look back at the oven.
        var oven = Rig<MicrowaveBlastReaction>(
            cafeteria,
            "Microwave",
            InteractableTypes.Microwave,
            Places.Microwave,
            Machines.Microwave,
            Places.CounterHeight,
            crowd: Places.Microwave.Ahead(1.35).Turned(180),
            "microwave_beep",
            "explosion"
        );
        // Keeps the camera out of the oven, and out of the smoke above its wreck.
        oven.Object.Part("Room for smoke", new(0, Places.CounterHeight + 0.8f, 0)).Add(new BoxCollider { Size = new(1.1f, 1.6f, 0.7f) });
        // The effects are attached to the oven itself, because it swells and hops.
        oven.riggedFx = oven.prop.Together(
            "Sparks",
            new(0, 0.4f, 0.3f),
            all => [all.Sparkling("FFE07A", speed: 2.4f), all.Plume(Smoke, new(0, 0.2f, -0.3f), size: 1.6f)]
        );
        // The offset cancels that of the "Sparks" group, (0, 0.4, 0.3), so the glow ends up at the
        // oven's own origin. Its mesh uses the oven's coordinates and only fits over the window
        // there. If the group moves, this offset has to change with it.
        oven.riggedFx.Thing(Machines.MicrowaveGlow, new(0, -0.4f, -0.3f));
        // Together with the group's offset this gives a height of 0.18 + 0.4 = 0.58, which is the
        // top of the oven.
        oven.riggedFx.Thing(Looks.PopcornBag, new(0.14f, 0.18f, -0.2f), size: 1.2f);
        // The explosion and the wreck hang from the root and not from the prop, so they don't
        // follow its movements, and their heights count from the floor. That is why the hole below
        // is raised by the counter's height again.
        oven.explosionFx = oven.Object.Explosion(new(0, 1, 0.5f));
        oven.trace = oven.Object.Together(
            "Wreck",
            default,
            all =>
                [
                    all.Thing(Machines.MicrowaveHole, new(0, Places.CounterHeight, 0)),
                    all.Thing(Looks.Scorch, new(0, 0.005f, 0.8f), size: 0.6f),
                    all.Thing(Looks.Scorch, new(0, 1.5f, -0.35f), new(90, 0, 0)),
                    all.Plume(Smoke, new(0, 1.3f, 0), size: 1.3f),
                ]
        );

        var soda = Rig<InteractionObject>(
            cafeteria,
            "Vending machine",
            InteractableTypes.VendingMachine,
            Places.Vending,
            Machines.Vending,
            0,
            crowd: Places.Vending.Ahead(2).Turned(180),
            "washing",
            "vending"
        );
        soda.sodaCanPrefab = Template("School/SodaCan");
        // Cans appear at z = 0.62, clear of the cabinet, whose front is at 0.38, and within the
        // height of the dark slot, which reaches from 0.28 to 0.54.
        soda.spawnPoint = soda.Object.Part("Slot", new(0.1f, 0.5f, 0.62f));
        soda.riggedFx = soda.Object.Fountain("BFF0FF", new(-0.4f, 1.2f, 0.45f));
        soda.explosionFx = soda.Object.Spray("FFA53A", new(0.1f, 0.5f, 0.5f), size: 0.09f);
        soda.trace = soda.Object.Thing(Looks.Pop, new(0, 0.005f, 1)).Hidden();
        return cafeteria;
    }

    [Template("School/PlayArea")]
    static SceneObject Playground()
    {
        var yard = new SceneObject("PlayArea");
        yard.Part("Area", On(19.6, 0, 0)).Zone(new Vector3(15, 4, 15)).Tag = "PlayArea";

        var pit = Rig<FireCrackerBlastReaction>(
            yard,
            "Sandpit",
            InteractableTypes.Sandpit,
            Places.Sandpit,
            Machines.Castle,
            0.02f,
            crowd: Places.Sandpit.Ahead(1.1).Turned(180),
            "fuse",
            "explosion"
        );
        pit.throwAngle = 72;
        // The firecracker stands at z = 0.36, just in front of the castle, whose base ends at 0.3.
        // The sparks are placed relative to the group, so they fly at a height of 0.1 + 0.55 =
        // 0.65.
        pit.riggedFx = pit.Object.Together(
            "Fuse",
            new(0.12f, 0.1f, 0.36f),
            all => [all.Thing(Looks.Firecracker, size: 1.6f), all.Sparkling("FFE07A", new(0.06f, 0.55f, 0))]
        );
        pit.explosionFx = pit.Object.Together(
            "Sand",
            new(0, 0.3f, 0),
            all =>
                [
                    all.Comic(Gags.Trace.Blast, size: 1.5f, color: "FFF3D0"),
                    all.Puff("FFDF94", size: 2),
                    all.Comic(Gags.Trace.Pow, size: 2.6f),
                    all.Comic(Gags.Trace.Crumbs, size: 2.4f, color: "F2C66E"),
                ]
        );
        pit.trace = pit.Object.Thing(Looks.Scorch, new(0, 0.025f, 0), size: 0.7f).Hidden();

        var cannon = Rig<ConfettiLauncherReaction>(
            yard,
            "Confetti launcher",
            InteractableTypes.ConfettiLauncher,
            Places.Launcher,
            Machines.Cannon,
            0.05f,
            crowd: Places.Launcher.Ahead(2.1).Turned(180),
            "clock_tick",
            "explosion"
        );
        cannon.riggedFx = cannon.Object.Sparkling("FFE07A", new(0, 0.7f, -0.6f));
        // The barrel's mouth is at (0, 0.88, 0.4) in the mesh, and the prop is raised by 0.05, so
        // the confetti starts right at the mouth. Move the two together.
        cannon.explosionFx = cannon.Object.Confetti(new(0, 0.9f, 0.45f));
        cannon.explosionFx.LocalAngles = new(55, 0, 0);
        // The carpet lies 2 ahead, almost where the crowd gathers at 2.1.
        cannon.trace = cannon.Object.Thing(Looks.ConfettiCarpet, new(0, 0.03f, 2)).Hidden();

        Slide(yard);
        Horse(yard);
        Duck(yard);
        return yard;
    }

    static void Slide(SceneObject yard)
    {
        // The device has no look of its own, so its prop is an empty part. The hint outline also
        // finds models by the device's name, so a slide that belongs to the building is only
        // outlined if its object is called "Slide" too.
        var slide = Rig<SoapSlideReaction>(
            yard,
            "Slide",
            InteractableTypes.SoapSlide,
            Places.Slide.Ahead(2.6),
            null,
            0,
            crowd: Places.Slide.Ahead(5.2).Turned(180),
            "boil",
            "slide_whistle"
        );
        // The device's root lies 2.6 ahead of the slide. This part is at the slide itself, so that
        // the effects and links can use the measures in Yard.
        var tower = yard.Part("Tower", Places.Slide);
        // The bubbles follow the slope of the chute: for z = 1, 2 and 3 their heights are 1.23,
        // 0.76 and 0.29.
        slide.riggedFx = tower.Together(
            "Soap",
            default,
            all =>
                [
                    all.Thing(Machines.Suds),
                    .. new[] { 1f, 2, 3 }.Select(z => Gags.GagWords.Effect(Gags.Trace.Bubbles, (0, 1.7 - z * 0.47, z), 1.6).Under(all)),
                ]
        );
        slide.explosionFx = tower.Together(
            "Foam",
            new(0, 0.3f, Yard.ChuteEnd),
            all => [all.Puff(Steam), all.Spray(Water, speed: 4.5f, count: 12, size: 0.15f)]
        );
        slide.trace = tower.Thing(Looks.FoamHeap, new(0, 0, Yard.ChuteEnd + 0.2f)).Hidden();
        tower.Part("Near", new(0, 0, 1)).Zone(new Vector3(2.4f, 3, 7)).Tag = "SlideTrigger";
        Link("Ladder", new(0, 0, Yard.LadderFoot), new(0, Places.SlideHeight, Yard.LadderTop));
        Link("Chute", new(0, Places.SlideHeight, Yard.ChuteTop), new(0, 0, Yard.ChuteEnd));

        // To is relative to the part, which already sits at the start, hence the subtraction. The
        // ladder's link thus rises by Places.SlideHeight, and the chute's sinks by the same
        // amount.
        void Link(string name, Vector3 from, Vector3 to) => tower.Part(name, from).Add(new WayLink { To = to - from });
    }

    static void Horse(SceneObject yard)
    {
        var horse = Rig<RockingHorseReaction>(
            yard,
            "Rocking horse",
            InteractableTypes.RockingHorse,
            Places.Horse,
            HouseParts.Toys.Horse.Mesh,
            0,
            crowd: Places.Horse,
            "drip",
            "boing"
        );
        // The saddle belongs to the root and not to the prop, so its zone stays put while the
        // horse tips.
        var saddle = horse.Object.Part("Saddle").Zone(radius: 0.25f);
        horse.seat = saddle.Add(
            new SeeSawMovement
            {
                horse = horse.prop,
                movePos = saddle,
                rotatePos = saddle.Part("Ahead", Vector3.UnitZ),
                endRotation = new(9, 0, 0),
                prankEndRotation = new(24, 0, 0),
            }
        );
        horse.riggedFx = horse.prop.Thing(Machines.Glue).Hidden();
        // The glue is both the sign that the horse is rigged and the trace left afterwards. The
        // two fields share one object, so showing or hiding either affects both.
        horse.trace = horse.riggedFx;
        horse.explosionFx = horse.Object.Puff(Dust, new(0, 0.5f, 0));
    }

    /// <summary>A duck on a spring, for children who find the horse taken, or glued.</summary>
    static void Duck(SceneObject yard)
    {
        // No device is made here, so the duck has no target, noise, film or hint arrow. Horse and
        // saddle are separate in Horse, but here the model hangs from the saddle.
        var saddle = yard.Part("Duck's saddle", Places.Duck).Zone(radius: 0.25f);
        saddle.Add(
            new NormalSeeSawMovement
            {
                horse = saddle.Thing(Machines.SpringDuck),
                movePos = saddle,
                rotatePos = saddle,
                endRotation = new(11, 0, 0),
                duration = 0.8f,
            }
        );
    }

    [Template("School/Library")]
    static SceneObject Library()
    {
        var library = new SceneObject("Library");
        var chest = library.Part("Chest", Places.Chest).Zone(radius: 1.3f);
        List<PickableItemNew> treasure =
        [
            Items.Stinker.At(library, Places.Chest.Shifted(-0.2, 0.43, 0.05)),
            Items.Peel.At(library, Places.Chest.Shifted(0.25, 0.43, 0)),
        ];
        // The items belong to the library and not to the chest, so they are marked one by one. The
        // opener gets this same list.
        treasure.ForEach(item => item.isLockedAway = true);
        // The lid's mesh is hinged at x = 0 and long along z. Turned by -90 degrees at the back
        // edge, z = -0.3, it reaches forward over the chest, with its length across it.
        var opener = chest.Add(
            new ChestOpener
            {
                says = "Chest",
                chestTopPart = chest.Part("Hinge", new(0, 0.42f, -0.3f), -90).Thing(Machines.Lid),
                itemInChest = treasure,
            }
        );
        WantsWhatHeHolds.Mark(opener, PickableTypes.ChestKey, height: 0.8f);
        return library;
    }

    /// <summary>Adds the door of the caretaker's cupboard, and behind it the item that the caretaker has confiscated.</summary>
    public static void Cupboard(SceneObject level, Item inside)
    {
        var cupboard = level.Part("Cupboard", Places.Cupboard).Zone(radius: 1.2f);
        var behind = inside.At(level, Places.Cupboard.Shifted(0, Places.CounterHeight, 0.22));
        behind.isLockedAway = true;
        // The door is 0.8 wide and hinged at its own x = 0, so placing it at x = -0.4 centres it
        // on the cupboard. The item lies behind it, at z = 0.22 against the door's 0.42.
        cupboard.Add(
            new InteractableItem
            {
                says = "Cupboard",
                doorTransform = cupboard.Thing(Machines.CupboardDoor, new(-0.4f, 0, 0.42f)),
                behind = behind,
                openDoorRotY = -115,
            }
        );
    }

    /// <summary>
    /// Makes a closed pair of doors. The collider covers both leaves, 2 wide and 2.6 high, and its
    /// centre at 1.3 puts its lower edge on the floor. The sign sits at z = 0.04, just ahead of the
    /// window panes, which end at 0.0375.
    /// </summary>
    public static SceneObject LockedDoors(SceneObject parent, Spot at)
    {
        var doors = parent.Thing(Machines.LockedDoors, at.At, new(0, at.Yaw, 0));
        // Anyone who runs from her has to see in time that there is no way out here.
        doors.Thing(Boards.Sign("LOCKED", Palette.Tomato, 1.3).Mesh, new(0, 1.5f, 0.04f), size: 1.4f);
        return doors
            .With(new BoxCollider { Center = new(0, 1.3f, 0), Size = new(2, 2.6f, 0.2f) })
            .With(new Passable())
            .With(new BarrierInteraction());
    }

    /// <summary>Sets up what all devices have in common.</summary>
    /// <param name="crowd">Where the classmates gather to look at the device.</param>
    static T Rig<T>(
        SceneObject area,
        string name,
        InteractableTypes kind,
        Spot place,
        Mesh? look,
        float height,
        Spot crowd,
        string warning,
        string bang
    )
        where T : PrankDevice, new()
    {
        var root = area.Part(name, place).Zone(radius: 1.35f);
        // The target and the noise are parts of their own because each needs a different layer
        // from the root. The box is 1 wide, and its centre is 0.4 above the foot of the prop.
        var target = root.Part("Target", new(0, height + 0.4f, 0));
        target.Layer = Layers.Number(Constant.LAYER.INTERACTABLE);
        var noise = root.Part("Noise", Vector3.UnitY);
        noise.Layer = Layers.Number(Constant.LAYER.SOUNDRANGE);
        // The noise sphere starts disabled and the reach zone hidden, so neither works until it is
        // switched on. The crowd's spot is added to the area, because it is given in the area's
        // coordinates and not in the root's. The film's path ends in the name of the enum value,
        // as in "School/Films/Microwave", so renaming a value means renaming its template.
        var device = root.Add(
            new T
            {
                says = name,
                objectCollider = target.Add(new BoxCollider { IsTrigger = true, Size = new(1) }),
                noise = noise.Add(
                    new SphereCollider
                    {
                        IsTrigger = true,
                        Radius = 1,
                        Enabled = false,
                    }
                ),
                redirectionScript = root.Part("Reach")
                    .Zone(radius: 2.8f)
                    .Hidden()
                    .Add(new badStundent.RedirectToMe { pointToGather = area.Part(name + " crowd", crowd) }),
                audioSource = root.Voice(),
                prop = look == null ? root.Part("Prop") : root.Thing(look, new(0, height, 0)),
                film = Template("School/Films/" + kind),
                beepAudio = Clip(warning),
                explosionAudio = Clip(bang),
            }
        );
        // The arrow hangs 0.1 above the top of the mesh. Without a mesh, 0.5 is taken as its
        // height, which gives the slide 0 + 0.5 + 0.1 = 0.6.
        WantsWhatHeHolds.Mark(device, device.Needs, height + (look?.Bounds.Max.Y ?? 0.5f) + 0.1f);
        target.Add(new InteractionObjectHandler { interactableTypes = kind, device = device });
        return device;
    }

    /// <summary>
    /// Lines up the places in front of the head, each turned to face it. The count of children is
    /// one less than the places: 3 for the food counter's 4.
    /// </summary>
    static FoodCounterQueueManager Line(SceneObject cafeteria, QueuePointTypes kind, Spot head, float first, int places)
    {
        var line = cafeteria
            .Part(kind + " line", head)
            .Add(new FoodCounterQueueManager { queueType = kind, kidsInQueueCount = places - 1 });
        // Index 0 is the place nearest to the head. With first = 1 and 4 places, they lie at 1,
        // 1.65, 2.3 and 2.95.
        for (var i = 0; i < places; i++)
            line.queuePoints.Add(
                line.Object.Part("Place", new(0, 0, first + i * 0.65f), 180)
                    .Add(new QueuePoints { foodCounterQueueManager = line, pointIndex = i })
            );
        return line;
    }
}
