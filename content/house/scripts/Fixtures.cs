using Content.Pictures;
using Gloomhall_5;
using static Content.HouseParts.Parts;

namespace Content.HouseParts;

/// <summary>
/// Doors and fittings with rules of their own:
/// those that a level opens, locks or removes, and those that react to people who walk past.
/// </summary>
static class Fixtures
{
    public static void Wire(SceneObject house)
    {
        var doors = house.Get<DoorLockManager>()!;
        doors.At(Door.Front).Object.Add(new KnockableDoor { IsDoorKnockable = true });
        doors.At(Door.Basement).doorPivot!.Add(new OpenBasementDoor { basementDoor = doors.At(Door.Basement) });
        house.Below("Kitchen/Fridge")!.Add<FridgeDoorScript>();
        house.Below("Landing/Closet1")!.Add<DisableCloset>();
        house.Below("Cellar/Freezer")!.Add<DisableFreezer>();
        house.Below("Cellar/SecretPanel")!.With(new SecretDoorEnable()).Add<SecretDoor>();

        // The first time she passes the clock, she says "hm", as if to check that it is right.
        var clock = house.Below("Hall/Clock")!.Part("Before the clock");
        Volume(clock, new(0, 1, 0.9f), new(1, 2, 1.4f));
        clock.Add(new PlaySoundAtPoint { audioToPlay = Clip("vorla_hm"), ColliderToDetect = clock.Get<BoxCollider>()! });

        Windows(house);
        Mirror(house.Below("Bathroom/Mirror")!);
        Dummies(house.Child("DressingRoom")!);
        Locker(Below(house, "Locker")!);
        Rats(house.Child("Cellar")!);
        KeyCard(house.Child("Cellar")!, doors.At(Door.Lab));
        Bench(house.Below("Lab/LabBench")!);
        Chamber(house.Child("SecretChamber")!);

        var bar = house.Below("Drive/StreetBar")!;
        var loop = bar.Part("Loop in the ground");
        Volume(loop, new(3.5f, 0.8f, 0), new(6, 1.4f, 11));
        // The trigger needs a physics body, because cars have none, and two things without a body never touch each other.
        loop.Add(new Body { IsFixed = true });
        loop.Add(new RisesForCars { Arm = Leaves(bar)[0], Motor = Voice(bar, "gate") });
    }

    static void Windows(SceneObject house)
    {
        var front = house.Below("Bedroom/Window5")!;
        front.Add<DisableWindow>();
        front.Add(new EnableDisableInvoke { onDisable = new(Call.Switch(house.Below("Bedroom/FixedPane/Glass")!, true)) });

        // This trigger is above a child's eyes, so that it isn't in the way when the player points at something.
        var steamy = house.Below("Bathroom/Window6")!;
        steamy.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, 0.75f, -0.7f),
                Size = new(1.4f, 0.4f, 1.3f),
            }
        );
        steamy.Add<OpenWindowsByTeacher>();
    }

    static void Mirror(SceneObject mirror)
    {
        var seen = new RenderPicture(168, 276);
        var eye = mirror.Part("Reflection");
        eye.Part("Eye", new(0, 0.15f, 0.06f))
            .Add(
                new Camera
                {
                    Target = seen,
                    FieldOfView = 75,
                    DrawsEvery = 3,
                    // The mirror shows the player's whole body, but not the arms that are drawn only for his own view.
                    LayerMask = ~Layers.Mask(Constant.LAYER.PLAYERVISIBLELAYER),
                }
            );
        eye.Add(
            new Model
            {
                Mesh = glass,
                Material = new("Reflection") { Picture = seen, Kind = SurfaceKind.Flat },
                CastsShadow = false,
            }
        );
        var before = mirror.Part("Before the mirror");
        Volume(before, new(0, -0.2f, 1.1f), new(1.4f, 1.6f, 1.4f));
        before.Add(new MirrorEffect { camEye = eye });
    }

    static readonly Mesh glass = MeshBuilder.Later(
        "Mirror glass",
        static m =>
        {
            const double Width = 0.56,
                Height = 0.92;
            m.Use(Surfaces.Glow, "8C9298");
            // A mirror swaps left and right.
            int[] corners =
            [
                .. Hangings
                    .Arch(Width, Height)
                    .Select(p =>
                        m.Point(
                            new((float)p.X, (float)p.Y, 0.012f),
                            Vector3.UnitZ,
                            new((float)(0.5 + p.X / Width), (float)(1 - p.Y / Height))
                        )
                    ),
            ];
            for (var i = 2; i < corners.Length; i++)
                m.Triangle(corners[0], corners[i - 1], corners[i]);
        }
    );

    /// <summary>Each time the player comes in, the tailor's dummy in the dressing room wears a different shawl and hat.</summary>
    static void Dummies(SceneObject room)
    {
        var dummy = room.Child("Dummy2")!;
        Material[] cloths = [Surfaces.Quilt, Surfaces.Gingham, Surfaces.ChildQuilt];
        var shawls = cloths.Select(cloth => dummy.Part("Shawl").With(new Model { Mesh = Finery.Shawl.Mesh, Material = cloth }));
        dummy.Add(new RandomItemEnable { objects = [.. shawls], Enable = true });
        var hats = Finery.Hats.Select(hat => dummy.Part(hat.Name, new(0, Finery.NeckHeight, 0)).With(new Model { Mesh = hat.Mesh }));
        dummy.Add(new RandomItemEnable { objects = [.. hats], Enable = true });
    }

    /// <summary>The locker in the grading room never shut well, so a footstep in front of it is enough to open it.</summary>
    static void Locker(SceneObject locker)
    {
        // `LockerDoor` always turns the door from north to west, so its pivot faces north, whichever way the locker faces.
        var leaf = Leaves(locker)[0];
        var door = leaf.Parent!.Part("LockerDoor");
        door.Rotation = Quaternion.Identity;
        door.Tag = "locker";
        leaf.SetParent(door);

        var before = locker.Part("Before the locker");
        Volume(before, new(0, 1, 0.9f), new(0.7f, 2, 0.7f));
        before.Add<LockerDoor>();
        var creak = Voice(locker, "closet_open");
        before.Add(
            new PlayerEnterEvents
            {
                OnTriggerEnterEvent = new(Call.To(creak, s => s.Play()), Call.Set(before.Get<BoxCollider>()!, c => c.Enabled, false)),
            }
        );
    }

    static void Rats(SceneObject cellar)
    {
        Vector3[] crumbs =
        [
            new(4.3f, 0, 11.0f),
            new(5.6f, 0, 10.6f),
            new(7.6f, 0, 10.9f),
            new(7.4f, 0, 12.6f),
            new(5.5f, 0, 13.2f),
            new(2.4f, 0, 11.6f),
        ];
        var runs = cellar.Part("Rat runs");
        var manager = runs.Add(new RatManager { pointsForMovement = [.. crumbs.Select(at => runs.Part("Crumb", at))] });
        foreach (var rat in cellar.Children.Where(c => Number(c.Name, "Rat") != null))
            rat.Add(new RatsMovement { ratManager = manager });
    }

    /// <summary>The lab's door opens once each time he brings her card to the reader. He doesn't need the card to get out.</summary>
    static void KeyCard(SceneObject cellar, DoorManual door)
    {
        door.once = true;
        door.isInteractable = false;
        var frees = Call.Set(door, d => d.isInteractable, true);

        var card = cellar.Child("KeyCard")!;
        card.Name = "Key card";
        Volume(card, new(0, 0.5f, 0), new(0.8f, 1, 0.8f));
        card.Add<CardState>();
        card.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 90 });

        var reader = Touchable(cellar.Child("CardReader")!, new(0, 0, 0.04f), new(0.22f, 0.3f, 0.1f));
        var refuses = reader.Add(new Sounding { toolTipTex = "Needs her key card", Sound = Voice(reader, "ui_deny") });
        var green = reader.Part("Green lamp");
        green.Add(new Model { Mesh = LabThings.ReaderLamp.Mesh });
        green.Active = false;

        var before = door.Object.Part("At the reader");
        Volume(before, new(0, 1, 1.2f), new(2.4f, 2, 2.4f));
        before.Get<BoxCollider>()!.Enabled = false;
        before.Add(new DoorState { doorCard = card });
        before.Add(
            new PlayerEnterEvents
            {
                OnTriggerEnterEvent = new(
                    frees,
                    Call.Switch(green, true),
                    Call.Set(refuses, r => r.isInteractable, false),
                    Call.To(Voice(before, "keypad"), s => s.Play())
                ),
            }
        );

        var inside = door.Object.Part("Inside the lab");
        Volume(inside, new(0, 1, -1.4f), new(2, 2, 2));
        inside.Add(new PlayerEnterEvents { OnTriggerEnterEvent = new(frees) });
    }

    static void Bench(SceneObject bench)
    {
        var cards = Enumerable
            .Range(1, 3)
            .Select(i => bench.Part($"Punched card {i}").With(new Model { Mesh = LabThings.PunchedCard.Mesh }))
            .ToArray();
        // The slots are a separate object, because LabObjects hides its own object when the player steps away.
        var slots = bench
            .Part("Slots")
            .Add(
                new LabObjects
                {
                    card1 = cards[0],
                    card2 = cards[1],
                    card3 = cards[2],
                    cardPos = [.. Enumerable.Range(0, 5).Select(i => bench.Part("Slot", new(i * 0.275f, 0.96f, 0.17f)))],
                }
            );
        slots.Object.Add(new EnableDisableInvoke { onEnable = new(Call.To(slots, s => s.LabObjectsEnable())) });
    }

    static void Chamber(SceneObject chamber)
    {
        var door = chamber.Child("SecretChamber")!;
        door.Tag = "KeyUnlockBasement";
        Volume(door, new(0, 1, 0), new(0.8f, 2, 1.2f));
        door.Add(new OpenDoor { RightDoor = Leaves(door)[0], leftDoor = Leaves(door)[1] });

        var cells = chamber.Add<CageLockManager>();
        foreach (var cell in chamber.Children.Where(c => Number(c.Name, "Cell") != null))
        {
            var leaf = Leaves(cell)[0];
            Padlocks.OnCage(new(0.62f, 1.04f, 0)).Under(leaf);
            cells.doors.Add(
                cell.Add(
                    new DoorManual
                    {
                        doorPivot = leaf,
                        doorOpeningValue = new(0, 90, 0),
                        doorOpenTime = 1.1f,
                        doorCloseTime = 0.9f,
                    }
                )
            );
        }
    }
}
