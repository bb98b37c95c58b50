using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;

namespace Content.Levels;

static partial class PinkHair
{
    /// <summary>
    /// In this level, the panel that usually hides the secret door in the cellar is gone.
    /// Behind that door she practises ballet, and believes that nobody knows.
    /// A child who laughs at her tutu gets one too, and has his picture taken.
    /// </summary>
    static Deed HerSecret()
    {
        var opened = Tap<Interactable>("Open the secret door", On(9.7, -2.1, 11), near: 1.1);
        // At the end of the film, this component's `OpenDoor` wins the level.
        // Its object stays switched off, because the component would also react to the player's clicks.
        var door = new SceneObject("Her secret").Hidden().Add(new DetectionScript { doorObject = new("SecretChamber") });
        Spot floor = On(14.75, -3.2, 10.75, 262),
            partner = floor.Shifted(-0.8, 0, 0.2);
        SceneObject child = TheChild(On(9.6, -3.2, 10.7, 90)),
            tutu = Prop(Tutu).Hidden(),
            spare = Prop(Tutu, size: 0.62).Hidden(),
            tiara = Prop(Tiara).Hidden(),
            spareTiara = Prop(Tiara).Hidden(),
            camera = Prop(SecretArt.InstantCamera).Hidden(),
            photo = Group(
                    "Photo",
                    partner.Shifted(-0.46, 1.46, 0.1).Turned(20),
                    Prop(SecretArt.BlankPhoto),
                    OfTheChild(JoryInATutu, WelnaInATutu).Shown()
                )
                .Hidden(),
            glints = Effect(Trace.Glints, size: 3);
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        var film = Film(
            7.6,
            At(
                0,
                Show(new SceneObject("He is on stage").Hidden().Add<HidePlayer>().Object, child),
                Event(nameof(OpenDoor.DoorTrigger)).By("SecretChamber/SecretChamber")
            ),
            At(
                0,
                Stands(floor),
                Dress(SecretArt.Pink),
                Hangs(tutu, Bone.Hips),
                Hangs(tiara, Bone.Head),
                Plays("pink_ballet"),
                Wears(glints)
            ),
            At(0, Wide().From(0, above: 2), Hear("door_creepy"), Says("vorla_hum_3")),
            At(0.7, Spins(Actor, 0, 720, 0, 0.9).Eased(Ease.InOutSine)),
            At(
                1.8,
                Slides(On(11.4, -3.2, 10.9), 0).By(child),
                Medium().From(0, above: 4).By(child),
                Plays("child_laugh").By(child),
                Hear("kid_laugh")
            ),
            At(2.7, Hide(child, glints), CloseUp().From(14, above: 0), Plays("pink_caught"), Says("vorla_gasp"), Hear("desk_bell")),
            // She has a smaller tutu for the child, too.
            At(3.5, Hangs(spare, Bone.LeftHand, (0.1, 0.05, 0.27), pitch: 90), Pops(spare, 0.5), Says("vorla_hm"), Hear("boing_small")),
            At(3.5, Medium(spare).From(14, above: 2)),
            At(4.5, Show(child), Stands(partner).By(child), Plays("pink_learns").By(child), HearChild("ouch")),
            At(4.5, Hangs(spare, BoneOf(child, Bone.Hips), (0, 0.02, 0)), Hangs(spareTiara, head, (0, 0.025, 0)), Grows(spare, 0.62, 0)),
            At(4.5, Stands(partner.Shifted(0.85, -0.5, 0.36).Turned(-122)), Plays("pink_snaps"), Hangs(camera, Bone.Head, (0, 0.12, 0.36))),
            At(4.5, Reaches(Bone.LeftHand, camera, 0, (-0.17, 0, 0)), Reaches(Bone.RightHand, camera, 0, (0.17, 0, 0))),
            At(4.5, CloseUp(hair, BoneOf(child, Bone.Hips), camera).From(0, above: 2).By(child)),
            At(
                5,
                Flash(Color.White.WithAlpha(0.35f), 0.1),
                Hear("camera"),
                Burst(Trace.Pow, partner.Shifted(0.6, 1.25, 0.4), 0.5, "FFFFFF")
            ),
            // She has the last laugh.
            At(
                5.8,
                Hide(camera),
                LetsGo(Bone.RightHand, 0),
                LetsGo(Bone.LeftHand, 0),
                Stands(partner.Shifted(0.5, -0.42, -0.2).Turned(-14))
            ),
            At(5.8, Show(photo), Plays("pink_laughs_last"), Reaches(Bone.LeftHand, photo, 0, (0.1, -0.26, 0)), Says("vorla_laugh_mean")),
            At(5.8, CloseUp(head, hair, photo).From(-4, above: 2), Plays("pink_shamed").By(child)),
            At(6.7, LooksAtCamera().By(child), Wobbles(photo, 0.05, 0.6)),
            At(7.5, Calls(Call.To(door, d => d.OpenDoor())))
        );
        opened.Then(film.On(new LevelFilm { takesScreen = true }, "Film").Object);
        return opened;
    }
}
