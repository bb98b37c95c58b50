/*
 * Builds the templates for what lands, lies or flies about in a level. Trap makes the things to
 * slip on, and Missile makes the things that are thrown; the caller then adds the component with
 * the rules. Flying registers two templates for each food, the thrown food and the splat it
 * leaves, and links them by the splat's name. Litter, peels and splats also get SweptUp, so that
 * they don't pile up.
 */
using badStundent;

namespace Content.School;

/// <summary>Things that appear while a level is played: puddles, pencils, flying food and cans.</summary>
static class Messes
{
    [Template("School/Puddle")]
    static SceneObject Puddle() => Trap("Puddle", Looks.Puddle, trap => new WaterPuddle { slipPos = trap });

    [Template("School/Pencils")]
    static SceneObject Pencils() =>
        Trap("Pencils", Looks.Pencils, trap => new PencilSlip { slipPos = trap, leftInHair = Looks.PencilsInHair });

    /// <summary>A banana peel that rolls out of a thrown dustbin, and waits for the next person who comes along.</summary>
    [Template("School/Banana peel")]
    static SceneObject Peel() =>
        Trap("Banana peel", Looks.PeelOnTheFloor, trap => new PencilSlip { slipPos = trap, lured = 0 }).With(SweptUp);

    [Template("School/Litter paper")]
    static SceneObject LitterPaper() => new SceneObject("Paper").With(new Model { Mesh = Looks.PaperBall }).With(SweptUp);

    [Template("School/Litter can")]
    static SceneObject LitterCan() => new SceneObject("Can").With(new Model { Mesh = Looks.Soda }).With(SweptUp);

    /// <summary>
    /// Each read makes a new component, so every piece of litter has a timer of its own. A shared
    /// field would hand one component to several objects.
    /// </summary>
    static badStundent.DisableMeWithDelay SweptUp => new() { delayBeforeDisable = 40, shouldDestroy = true };

    static SceneObject Trap(string name, Mesh look, Func<SceneObject, SlipTrap> rules)
    {
        // The object must exist before its rules are made, because they keep it as their slipPos.
        // This is why callers pass a function and not a finished component.
        var trap = new SceneObject(name).With(new Model { Mesh = look, CastsShadow = false }).Zone(new Vector3(0.6f, 0.3f, 0.6f));
        return trap.With(new Body { IsFixed = true }).With(rules(trap));
    }

    /// <summary>
    /// Flying uses a food's place in this list to find its splat in Looks.FoodSplats, so both lists
    /// must keep the same order.
    /// </summary>
    public static readonly Mesh[] Foods = [Looks.Burger, Looks.Pizza, Looks.Cabbage];

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Flying()
    {
        // The paths come from the names of the meshes, so renaming a mesh renames its template: a
        // food named "Burger" becomes "School/ThrownBurger". The objects are built only when the
        // functions are called.
        foreach (var (number, food) in Foods.Index())
        {
            var splat = Looks.FoodSplats[number];
            yield return ($"School/{splat.Name}", () => Burst(splat, food));
            yield return (
                $"School/Thrown{food.Name}",
                () =>
                    Missile("Thrown" + food.Name, food, mass: 1.55f)
                        .With(new FoodHItReaction { splat = Template("School/" + splat.Name), throwForce = 220 })
            );
        }
    }

    static SceneObject Burst(Mesh splat, Mesh food)
    {
        var mess = new SceneObject(splat.Name).With(new Model { Mesh = splat, CastsShadow = false });
        mess.Thing(food, turn: new(10, 0, 25), size: 0.8f).Get<Model>()!.CastsShadow = false;
        // Cabbage sprays green, and every other food orange.
        mess.Spray(food == Looks.Cabbage ? "7FB848" : "FF9A2E", speed: 2.5f, count: 6).Active = true;
        return mess.With(SweptUp);
    }

    /// <summary>
    /// Paper leaves no splat and keeps the default throwForce, since neither is set here.
    /// </summary>
    [Template("School/ThrownPaper")]
    static SceneObject Paper() => Missile("ThrownPaper", Looks.PaperBall, mass: 1.5f).With(new FoodHItReaction());

    [Template("School/SodaCan")]
    static SceneObject Can()
    {
        var can = Missile("SodaCan", Looks.Soda, mass: 2.6f).With(new VendingReaction());
        can.LocalScale = new(1.3f);
        return can;
    }

    /// <summary>Something thrown. It bounces off walls and furniture but passes through people, and detects whom it has hit.</summary>
    public static SceneObject Missile(string name, Mesh look, float mass)
    {
        var missile = new SceneObject(name).With(new Model { Mesh = look }).Tumbles(0.1f, mass);
        missile.Add(new SphereCollider { IsTrigger = true, Radius = 0.14f });
        return missile.With(
            new Ribbon
            {
                Seconds = 0.18f,
                Width = 0.08f,
                EndWidth = 0,
                Color = "FFFFFFA0",
                EndColor = "FFFFFF00",
            }
        );
    }
}
