/*
 * Builds the bully and the girls around him under one common part. Build puts his scaled model on
 * a root that can be hit, gives him a lunch to throw, and hands the girls to his hit reaction, so
 * that one component knows them all. It returns that reaction, which sits on the model and not on
 * the root.
 */
using badStundent;
using Content.People;
using static Content.School.Words;

namespace Content.School;

/// <summary>The bully and his admirers, who run away when he is hit.</summary>
static class Bully
{
    public static readonly Vector3 Size = new(1.45f, 1.28f, 1.45f);

    public static BullyHitReaction Build(SceneObject parent)
    {
        var court = parent.Part("Bully's court");
        var root = Classmate.Standing(court, "Bully", Places.Bully, InSchool.BullyTag, height: 1.55f);
        var model = Classmate.Moving(Pupils.Bully).Under(root);
        model.LocalScale = Size;
        model.Add(new BagPackKidSyncer { state = "Boast" });
        var door = court.Part("Way out", On(-3.8, 0, 0));
        // The query is lazy and builds the girls only when the list below is filled, so it must be
        // run just once. The first stands at -0.85 turned by 70 degrees, the second at 0.85 turned
        // by -70.
        var girls = Pupils.Admirers.Select(
            (pupil, i) =>
            {
                var girl = Classmate.Moving(pupil).Under(court);
                var at = Places.Bully.Shifted(i * 1.7 - 0.85, 0, 0.3).Turned(70 - i * 140);
                girl.MoveTo(at.At, Turn.Yaw(at.Yaw));
                girl.Add(new Agent { Speed = 2.6f });
                girl.Add(new BagPackKidSyncer { state = "Adore" });
                var hearts = girl.Plume("FF6FAE", new(0, 1.25f, 0), size: 0.45f, speed: 0.35f, spread: 50);
                return girl.With(new BullyGirlHandler { runPoint = door, heartTrail = hearts });
            }
        );
        return model.Add(
            new BullyHitReaction
            {
                anim = model.Get<Animator>()!,
                food = Classmate.Lunch(model),
                kids = [.. girls],
            }
        );
    }
}
