/*
 * Gives one thrown piece of food a single effect. ContactBegan sorts what it touches into
 * classmate, player or teacher, and ends in Burst; other contacts leave it flying. Collided bursts
 * it on landing. Burst sets isSpent, which shuts out later hits.
 */
using badStundent;
using static badStundent.InSchool;

/// <summary>Flying food: it knocks a classmate over, gets into the player's eyes, and bursts wherever it lands.</summary>
public class FoodHItReaction : Component
{
    public float throwAngle = 45,
        throwForce = 800;
    public bool dameVorlaThrowItem;

    /// <summary>The splat that the food leaves on the floor.</summary>
    public SceneObject? splat;

    /// <summary>The character who threw the food. It can't hit him.</summary>
    public SceneObject? Thrower { get; set; }

    bool isSpent;

    protected override void ContactBegan(Collider other)
    {
        if (isSpent || Thrower != null && other.Object.IsInside(Thrower))
            return;
        if (KidOf(other) is { } kid && !Teacher.isMiniGame)
        {
            Board.PlayAudioClip(Board.slapSound);
            if (kid.KnockOver(4))
                kid.kidLocomotion.ragDollRigidBodies.Push(
                    Lobbed((kid.Position - Position) with { Y = 0 }, throwAngle) * throwForce,
                    twist: 5
                );
        }
        else if (other.Tag == PlayerTag)
        {
            // The && binds first, so in a boss fight the overlay comes on even during a film.
            if (Hub.isFoodFight && !IsFilming || IsBossFight)
                Ui.controls.EnableHurtOverlay();
            if (IsBossFight)
            {
                PlayerHealthManagerBossMode.instance!.TakeDamage();
                if (!IsFilming)
                    Toast.current?.Show("She hit you! Step aside when she takes aim", 0.75f);
            }
        }
        else if (other.Tag == TeacherTag && !dameVorlaThrowItem)
        {
            if (Hub.IsHitByAi())
            {
                Log.Write("Teacher Hit By Ai kids");
                Teacher.DameVorlaReactionFromAi();
            }
        }
        else
            return;
        Burst();
    }

    protected override void Collided(Collision collision)
    {
        // A normal of 0.7 means a slope of about 45 degrees: flatter ground bursts the food, walls
        // (0) don't.
        if (collision.Normal.Y > 0.7f)
            Burst(collision.Point.Y);
    }

    /// <summary>
    /// Hits on people pass no height, so their splat lies at 0, not where the food struck.
    /// </summary>
    void Burst(float height = 0)
    {
        if (isSpent)
            return;
        isSpent = true;
        if (splat == null)
        {
            // The food lingers here, but isSpent already keeps it from hitting anybody else.
            Object.Destroy(3);
            return;
        }
        splat.Clone(position: Position with { Y = height + 0.004f }, rotation: Turn.Yaw(Chance.Between(0f, 360f)));
        Object.Destroy();
    }
}
