using Content.Gags;

namespace Content.Puzzles;

/// <summary>Words for what lies differently each time a level is played. Places are the house's, such as "dining/table".</summary>
static class Scatter
{
    /// <summary>Only one of these is there.</summary>
    public static SceneObject OneOf(params SceneObject[] things) =>
        Holding("One of them", things, new RandomGameObject { ObjetsToShuffle = things });

    /// <summary>These change places and turns among each other, and each drops onto its place from above.</summary>
    public static SceneObject Shuffled(params SceneObject[] things)
    {
        foreach (var thing in things)
            thing.Add(
                new MoveTween
                {
                    Enabled = false,
                    shouldResetStartPos = true,
                    ignoreTimeScale = false,
                    StartPos = thing.LocalPosition + new Vector3(0, 0.6f, 0),
                    EndPos = thing.LocalPosition,
                    time = 0.7f,
                }
            );
        return Holding("Shuffled", things, new ShuffleObjects { Objects = [.. things] });
    }

    /// <summary>An item on each of these places; a weak machine does without them.</summary>
    public static SceneObject Extra(ItemName item, params string[] places)
    {
        var points = Points(places);
        return Holding(
            $"Extra {item}",
            points,
            new SpawnRandomObjects
            {
                objectToSpawnItem = $"ItemsToSpawn\\{item}",
                numberOfObjectsToSpwn = points.Length,
                pointsToSpawnOn = points,
                isGameplaySpawning = true,
            }
        );
    }

    /// <summary>So many copies of a thing, on some of these places.</summary>
    public static SceneObject Copies(SceneObject thing, int count, params string[] places)
    {
        var points = Points(places);
        return Holding(
            "Copies of " + thing.Name,
            [.. points, Spares(thing)],
            new RandomObjectsSpawner
            {
                ObjectToSpawnPrefab = thing,
                numberOfObjectsToSpawn = count,
                spawnPositions = points,
            }
        );
    }

    /// <summary>Gifts on a few of these places, about two in five of them pranks.</summary>
    public static SceneObject Gifts(SceneObject[] real, SceneObject[] pranks, params Spot[] places)
    {
        SceneObject[] points = [.. places.Select(place => place.Put(new("Place")))];
        return Holding(
            "Gifts",
            [Holding("Places", points, new PositionRandomizer()), Spares([.. real, .. pranks])],
            new GiftSpawner
            {
                giftSpawnPoints = [.. points],
                realGifts = [.. real],
                prankGifts = [.. pranks],
            }
        );
    }

    static SceneObject[] Points(string[] places) =>
        [
            .. places
                .Select(House.Spot)
                .Select(place => new SceneObject("Place") { LocalPosition = place.Position, LocalRotation = Turn.Yaw(place.Yaw) }),
        ];

    /// <summary>What is only there to be copied.</summary>
    static SceneObject Spares(params SceneObject[] things)
    {
        var spares = new SceneObject("Spares") { Active = false };
        foreach (var thing in things)
            thing.SetParent(spares);
        return spares;
    }

    static SceneObject Holding(string name, SceneObject[] things, Component chooser)
    {
        var group = new SceneObject(name);
        foreach (var thing in things)
            thing.SetParent(group);
        group.Add(chooser);
        return group;
    }
}
