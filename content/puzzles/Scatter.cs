using Content.Gags;

namespace Content.Puzzles;

/// <summary>
/// The vocabulary for things that are different each time a level is played. Places are named as in the house, such as "dining/table".
/// </summary>
static class Scatter
{
    /// <summary>Shows only one of these things, picked at random.</summary>
    public static SceneObject OneOf(params SceneObject[] things) =>
        Holding("One of them", things, new RandomGameObject { ObjetsToShuffle = things });

    /// <summary>Makes these things swap places and directions at random. Each one drops into its place from above.</summary>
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

    /// <summary>Puts an item in each of these places, unless the player's computer is slow.</summary>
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

    /// <summary>Puts `count` copies of a thing in some of these places.</summary>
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

    /// <summary>Puts gifts in a few of these places. About two in five gifts are pranks.</summary>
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

    /// <summary>Things that only exist to be copied.</summary>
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
