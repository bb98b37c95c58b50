using Content.Pictures;
using Gloomhall_5;
using static Content.Levels.LevelWords;
using static ItemName;

namespace Content.Levels;

/// <summary>What lies about in every level. The keys and the crowbar lie outdoors, so that no lock ever keeps the player out.</summary>
static class LyingAbout
{
    public static SceneObject Build() =>
        Group(
            "Lying about",
            Item(REDDOORKEY, "frontgarden/flowerpot", new(0.1f, -0.285f, 0.35f)),
            Item(GREENDOORKEY, "westgarden/vegetablebed", new(0.26f, 0, 0.38f)),
            Item(BLUEDOORKEY, "drive/shelf"),
            Crowbar(),
            Item(HAMMER, "drive/shelf", new(0.5f, 0, 0)),
            Item(TOMATO, "kitchen/lowcounter", new(-0.4f, 0, 0)),
            Item(TOMATO, "kitchen/lowcounter", new(-0.24f, 0, 0.06f)),
            Item(EGG, "kitchen/fridge", new(0, 0, 0.1f)),
            Laid(Star("Star"), "study/desk", new(0.3f, 0.02f, 0)),
            Group(
                "Energy drinks",
                Laid(Perk(PerkType.ENERGY_CAN, "First drink", "Fizzy pop"), "kitchen/dresser"),
                Laid(Perk(PerkType.ENERGY_CAN, "Second drink", "Fizzy pop"), "guestroom/sidetable3")
            )
        );

    static SceneObject Group(string name, params SceneObject[] things)
    {
        var group = new SceneObject(name);
        foreach (var thing in things)
            thing.SetParent(group);
        return group;
    }

    /// <summary>Behind the shed, where nobody looks.</summary>
    static SceneObject Crowbar()
    {
        var crowbar = Resources.Get<SceneObject>($"ItemsToSpawn/{CROWBAR}")!.Copy();
        crowbar.LocalPosition = new(-7, 0.015f, 1.5f);
        return crowbar;
    }

    public static SceneObject Star(string name) => Perk(PerkType.STAR, name, "Take the star");

    static SceneObject Laid(SceneObject thing, string on, Vector3 at = default)
    {
        Lay(thing, on, at);
        return thing;
    }

    /// <summary>Taken at once. A star counts once for each level, so its name is that level's.</summary>
    static SceneObject Perk(PerkType perk, string name, string says)
    {
        var isStar = perk == PerkType.STAR;
        var thing = isStar ? new SceneObject() : Resources.Get<SceneObject>($"Items/{ENERGY_DRINK}")!.Copy();
        thing.Name = $"{name} {Constant.currentEpisode}.{Constant.CurrLevel}";
        thing.Layer = Layers.Number(Constant.LAYER.ITEMS);
        if (isStar)
            thing.Add(new Model { Mesh = star });
        var shape = thing.Add(new BoxCollider { Center = new(0, 0.1f, 0), Size = new(0.2f) });
        thing.Add(
            new PerkCollectible
            {
                perk = perk,
                itemName = isStar ? STAR : ENERGY_DRINK,
                toolTipTex = says,
                objectCollider = shape,
                isPrefBasedItem = isStar,
                DestroyTime = isStar ? 0.1f : 1.5f,
            }
        );
        return thing;
    }

    static readonly Mesh star = MeshBuilder.Later(
        "Star",
        static m =>
        {
            m.Use(Surfaces.Gloss, Palette.Gold);
            var points = Enumerable
                .Range(0, 10)
                .Select(static i =>
                {
                    var (s, c) = Math.SinCos(i * Math.PI / 5);
                    var reach = i % 2 == 0 ? 0.12 : 0.055;
                    return (s * reach, 0.11 + c * reach);
                })
                .Reverse();
            m.Plate([.. points], -0.02, 0.02, 0.012, hasBack: true);
        }
    );
}
