using JoyStickNew;

namespace Content.Match;

/// <summary>Everything that is in the house only during a match between a thief and the neighbour.</summary>
static class MatchGroup
{
    /// <summary>The first of the numbers that identify an object in both players' games. The gift boxes get the numbers after it.</summary>
    public const int FirstView = 1;

    public static SceneObject Build(HUD hud)
    {
        var group = new SceneObject("Matches") { Active = false };
        // The connection outlives a match, because a rematch needs it.
        group.Part("Connection").Add<PhotonConnectionManager>();
        group.Add(new Matches { original = Match(group, hud) });
        return group;
    }

    static SceneObject Match(SceneObject parent, HUD hud)
    {
        var group = parent.Part("Match").Hidden();
        var hub = group.Part("Match manager");
        hub.Add(new NetworkView { Id = FirstView });
        var match = hub.Add(
            new GameManagerMultiplayer
            {
                intrudor = Template(Network.Templates + Rivals.Thieves[PreferenceManager.CurrentCharacterIndex]),
                neighbor = Template(Network.Templates + Rivals.Neighbour),
                Bot = Template("Match/Bot"),
                myCam = Eyes(group),
            }
        );
        MatchScreens.Add(group, match, hud);
        MatchPlaces.Add(group, match);
        return group;
    }

    /// <summary>The camera that shows the players the house from the garden before they enter it.</summary>
    static CameraFollowExampleMultiplayer Eyes(SceneObject group)
    {
        var follower = group.Part("Camera follower", new(12, 0, 36));
        follower.Add<PositionSetter>();
        var rig = follower.Part("Rig", new(0, 1.6f, 0));
        rig.LocalAngles = new(-9, 200, 0);
        var eye = rig.Part("Eye");
        eye.Tag = Constant.TAG.PLAYER_CAM;
        eye.Add(new Camera { FieldOfView = 62, Near = 0.05f });
        eye.Add(new SphereCollider { IsTrigger = true, Radius = 0.08f });
        eye.Add(new Body { IsFixed = true });
        eye.Layer = Layers.IgnoresRays;
        eye.Add(new WalkingSway { Enabled = false });
        return eye.Add(
            new CameraFollowExampleMultiplayer
            {
                lowerLimit = 70,
                highLimit = 315,
                RotationSpeed = 150,
            }
        );
    }
}
