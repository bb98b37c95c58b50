namespace PullTheString;

/// <summary>Tells people that they have landed; the gorilla raises dust.</summary>
public class Floor : Component
{
    public SceneObject? onGroundPaticle;

    protected override void Collided(Collision collision)
    {
        if (collision.Other.Get<Character>() is not { } landed)
            return;
        landed.isCharacterOnground = true;
        if (landed is NPC { npc: NPC.NPCtype.Gorilla })
            onGroundPaticle.Switch(true);
    }
}
