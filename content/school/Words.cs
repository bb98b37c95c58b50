namespace Content.School;

/// <summary>Shorthand for building everything at school.</summary>
static class Words
{
    public static int Crowd => Layers.Number(Constant.LAYER.CROWD);
    public static int Loose => Layers.Number(Constant.LAYER.LOOSE);
    public static int Walls => Layers.Mask("Default");

    /// <summary>Adds a visible thing that can move, appear and disappear.</summary>
    public static SceneObject Thing(this SceneObject parent, Mesh mesh, Vector3 at = default, Vector3 turn = default, float size = 1)
    {
        var thing = parent.Part(mesh.Name, at);
        thing.LocalAngles = turn;
        thing.LocalScale = new(size);
        thing.Add(new Model { Mesh = mesh });
        return thing;
    }

    /// <summary>Turns an object into a trigger that detects who is inside it. Rays pass through it.</summary>
    public static SceneObject Zone(this SceneObject thing, float radius, float height = 0.5f)
    {
        thing.Layer = Layers.IgnoresRays;
        return thing.With(
            new SphereCollider
            {
                IsTrigger = true,
                Radius = radius,
                Center = new(0, height, 0),
            }
        );
    }

    public static SceneObject Zone(this SceneObject thing, Vector3 size)
    {
        thing.Layer = Layers.IgnoresRays;
        return thing.With(
            new BoxCollider
            {
                IsTrigger = true,
                Size = size,
                Center = new(0, size.Y / 2, 0),
            }
        );
    }

    /// <summary>Lets a thing fall and roll. People's legs don't stop it.</summary>
    public static SceneObject Tumbles(this SceneObject thing, float size, float mass = 0.3f)
    {
        thing.Layer = Loose;
        thing.Add(new BoxCollider { Size = new(size), Center = new(0, size / 2, 0) });
        return thing.With(
            new Body
            {
                Mass = mass,
                SpinDrag = 1,
                IsFast = true,
            }
        );
    }

    public static AudioSource Voice(this SceneObject parent, string name = "Voice", float height = 1) =>
        parent
            .Part(name, new(0, height, 0))
            .Add(
                new AudioSource
                {
                    InSpace = true,
                    NearDistance = 4,
                    FarDistance = 22,
                }
            );

    /// <summary>A camera that takes over the window while it is shown.</summary>
    public static SceneObject Shot(this SceneObject parent, string name, Vector3 from, Vector3 at, int order, float fieldOfView = 55)
    {
        var shot = parent.Part(name, from);
        shot.LocalRotation = Turn.Towards(at - from);
        shot.Tag = "MainCamera";
        return shot.With(
            new Camera
            {
                FieldOfView = fieldOfView,
                Order = order,
                LayerMask = ~Layers.Mask(Constant.LAYER.PLAYER),
            }
        );
    }
}
