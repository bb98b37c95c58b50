/*
 * Puts together a simple house, player and teacher from components. Each method builds a new tree
 * of objects and returns its root, so the caller decides which scene it goes into.
 */
using Content.Player;
using Gloomhall_5;

namespace Content.Scenes;

/// <summary>Plain parts for gameplay scenes, until the real ones are there.</summary>
static class StandIns
{
    public static SceneObject House()
    {
        var house = new SceneObject("House");
        house.Add<DoorLockManager>();
        house.Add<WindowLockManager>();
        house.Add<ChockeyLockManager>();
        Block("Ground", new(4, -0.5f, 14), new(90, 1, 90), Pictures.Palette.Lawn);
        Block("Walls", new(8, 1.6f, 20), new(16, 3.2f, 8), Pictures.Palette.Facade);
        return house;

        void Block(string name, Vector3 at, Vector3 size, Color color)
        {
            var block = new SceneObject(name) { Position = at, LocalScale = size };
            block.SetParent(house);
            block.Add<BoxCollider>();
            block.Add<Model>(m => m.Mesh = MeshBuilder.Later(name, b =>
            {
                b.Use(new Material(name) { Tint = color });
                // The second number is the box's lower edge, so -0.5 centres the cube on its
                // object. The ground, 1 high at -0.5, therefore ends at 0, and the walls, 3.2 high
                // at 1.6, stand on it.
                b.Box(0, -0.5, 0, 1, 1, 1);
            }));
        }
    }

    public static SceneObject Player()
    {
        var player = new SceneObject("Player") { Tag = Constant.TAG.PLAYER };
        player.Add<PlayerController>();
        player.Add<Walker>();
        var eye = new SceneObject("Eye") { Tag = Constant.TAG.PLAYER_CAM, LocalPosition = new(0, 1.05f, 0) };
        eye.SetParent(player);
        eye.Add<Camera>();
        return player;
    }

    public static SceneObject Teacher()
    {
        // The lines below rename and extend a copy, not the loaded resource. If nothing is found,
        // an empty object takes its place, which has no Animator to hand over. She is returned
        // inactive.
        var teacher = Resources.Get<SceneObject>("People/Vorla")?.Copy() ?? new SceneObject();
        (teacher.Name, teacher.Tag, teacher.Active) = ("Neighbor", Constant.TAG.ENEMY, false);
        var agent = teacher.Add<Agent>();
        teacher.Add<NeighbourController>(n => (n.NavAgent, n.EnemyAnimator) = (agent, teacher.Get<Animator>()));
        teacher.Add<WayPointMovement>();
        return teacher;
    }

}
