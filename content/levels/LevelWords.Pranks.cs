using Gloomhall_5;

namespace Content.Levels;

/// Things to carry, and what they are used on.
static partial class LevelWords
{
    /// <summary>Something to carry, lying on a piece of furniture such as "bedroom/vanity".</summary>
    /// <param name="at">Metres aside, up and ahead of there, for things that share a place.</param>
    public static SceneObject Item(ItemName name, string on, Vector3 at = default)
    {
        var item = Resources.Get<SceneObject>($"ItemsToSpawn/{name}")!.Copy();
        Lay(item, on, at);
        return item;
    }

    /// <summary>Lays a thing on a piece of furniture.</summary>
    public static void Lay(SceneObject thing, string on, Vector3 at = default)
    {
        var place = House.Spot(on);
        thing.LocalRotation = Turn.Yaw(place.Yaw);
        thing.LocalPosition = place.Position + Vector3.Transform(at, thing.LocalRotation);
    }

    /// <summary>The same, used up where it is used: paint, powder, drops.</summary>
    public static SceneObject Dab(ItemName name, string on, Vector3 at = default)
    {
        var item = Item(name, on, at);
        item.Get<ItemCollection>()!.isPlaceableItem = false;
        return item;
    }

    /// <summary>Something of the house on which a prank is played.</summary>
    /// <param name="size">Of the volume that one looks at.</param>
    /// <param name="then">The step that is shown once the right thing was used, from 0.</param>
    public static Target Target(string at, string says, Vector3 size, int then = 0) => new(House.Spot(at), says, size, then);

    /// <summary>The same for something that the level brings.</summary>
    public static Target Target(string says, Vector3 at, Vector3 size, int then = 0) => new(new(at, 0), says, size, then);
}

/// <summary>A prank target while it is described: what it takes, what is seen of it, and how she answers.</summary>
sealed class Target
{
    readonly SceneObject group,
        volume;
    readonly LevelBasedItemPlacer placer;

    public Target(HouseParts.Place place, string says, Vector3 size, int then)
    {
        group = new(says);
        volume = new("Target")
        {
            LocalPosition = place.Position,
            LocalRotation = Turn.Yaw(place.Yaw),
            Layer = Layers.Number(Constant.LAYER.INTERACTABLE),
        };
        volume.SetParent(group);
        var shape = volume.Add(new BoxCollider { Size = size });
        var inside = new SceneObject("Point");
        inside.SetParent(volume, keepWorldPose: false);
        placer = volume.Add(
            new LevelBasedItemPlacer
            {
                toolTipTex = says,
                objectCollider = shape,
                hintIndex = then > 0 ? then : -100,
                isIterative = true,
                placementPoints = [new() { point = inside }],
            }
        );
    }

    /// <summary>The right thing: she walks into the prank.</summary>
    /// <param name="shows">Appears on the target.</param>
    public Target Wants(ItemName item, Answer answer, SceneObject? shows = null)
    {
        placer.desiredItems.Add(item);
        placer.levelSucessPoint = Takes(item, answer, shows);
        return this;
    }

    /// <summary>The wrong thing: she finds out.</summary>
    public Target SpoiltBy(ItemName item, Answer answer, SceneObject? shows = null)
    {
        placer.restricteditems.Add(item);
        placer.levelFailPoint = Takes(item, answer, shows);
        return this;
    }

    /// <summary>A trade: for the one thing another appears.</summary>
    public Target Gives(ItemName item, SceneObject thing)
    {
        placer.desiredItems.Add(item);
        Takes(item, thing);
        return this;
    }

    RedirectToMe Takes(ItemName item, Answer answer, SceneObject? shows)
    {
        Takes(item, shows);
        var spot = answer.Build();
        spot.Object.SetParent(group);
        return spot;
    }

    void Takes(ItemName item, SceneObject? shows)
    {
        placer.dependencyItems.Add(item);
        if (shows != null)
        {
            shows.SetParent(volume, keepWorldPose: false);
            shows.Active = false;
            placer.enable_itemBasedObjectsHandling_OnPlacement =
            [
                .. placer.enable_itemBasedObjectsHandling_OnPlacement,
                new()
                {
                    name = shows.Name,
                    dependencyItem = item,
                    objectsToManipulate = [shows],
                    manipulationTime = [0.3f],
                },
            ];
        }
    }

    public static implicit operator SceneObject(Target target) => target.group;
}

/// <summary>She is called to a place, and does something there.</summary>
/// <param name="At">On the floor.</param>
/// <param name="Faces">Where she looks when she is there.</param>
sealed record Answer(Vector3 At, float Faces, Enemy_States Does)
{
    /// <summary>Seconds until she sets out.</summary>
    public float After { get; init; } = 1;

    public Enemy_Face_States Face { get; init; }

    /// <summary>What she says on her way, and there.</summary>
    public string? Mutters { get; init; }

    public string? Says { get; init; }

    /// <summary>Where the camera stands around her, in degrees, and how high and far.</summary>
    public (float Yaw, float Height, float Away) Shot { get; init; } = (205, 1.55f, 2.1f);

    (float Seconds, bool IsWon)? end;

    public Answer Wins(float after) => this with { end = (after, true) };

    public Answer Loses(float after) => this with { end = (after, false) };

    internal RedirectToMe Build()
    {
        var spot = new SceneObject(Does.ToString())
        {
            Active = false,
            Layer = Layers.IgnoresRays,
            LocalPosition = At,
            LocalRotation = Turn.Yaw(Faces),
        };
        spot.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, 0.8f, 0),
                Size = new(0.5f, 1.6f, 0.5f),
            }
        );
        return spot.Add<RedirectToMe>(r =>
        {
            r.waitTimeBeforeAction = After;
            r.animationOnStartNavigation = Enemy_States.Walk;
            r.navAgentSpeedToStartNavigation = 1.6f;
            r.navigationStartCameraAngle = new(8, 200, 0);
            r.navigationStartCameraPosition = new(0, 1.6f, -2.3f);
            r.animationOnReachNavigationPoint = Does;
            r.faceAnimationOnEndNavigation = Face;
            r.navigationEndCameraAngle = new(7, Shot.Yaw, 0);
            r.navigationEndCameraPosition = new(0, Shot.Height, -Shot.Away);
            r.startDialogue = Line(Mutters);
            r.endDialogue = Line(Says);
            r.shouldDetectOnStartNavigation = true;
            if (end is not { } end_)
                return;
            // The last thing that happens in a level fills the screen.
            r.shouldSecondaryCameraLargeOnReach = true;
            r.shouldDisableHud = true;
            r.shouldLevelComplete = end_.IsWon;
            r.waitToCompleteLevel = end_.Seconds;
            r.shouldLevelFail = !end_.IsWon;
            r.waitToFailLevel = end_.Seconds;
            r.failCase = LevelFailCase.PrankDetected;
        });
    }

    static AudioClip? Line(string? name) => name == null ? null : Resources.Get<AudioClip>("Sounds/" + name);
}
