/*
 * Turns a table with one row per mishap into hidden scene parts, made up front so that a mishap
 * only has to be shown. Of walks the table for one person, and Build joins what depends on the
 * person (voice and words) with what the row fixes (movement, sound, specks, worn things, stain).
 * A null or empty cell in a row leaves that piece out. Cheers and Blast build two further hidden
 * parts in the same way, one for a won level and one for a bomb.
 */
using Content.People;
using static PullTheString.AnimState;

namespace PullTheString;

/// <summary>How each mishap in a pin puzzle looks and sounds, for each of the people.</summary>
static class Gags
{
    /// <param name="Stain">The colour of the person's skin and clothes after the mishap.</param>
    /// <param name="Flies">What bursts from the head, and keeps dripping or smoking there.</param>
    /// <param name="Stays">What sticks to the head.</param>
    /// <param name="Why">The reason that is given after a loss; {0} is the child.</param>
    sealed record Row(
        AnimState Does,
        string Sound,
        string HerVoice,
        string SheSays,
        string ChildSays,
        string Why,
        Color? Stain = null,
        Picture? Flies = null,
        Picture? Stays = null,
        GeneralItemname? Wears = null
    );

    // csharpier-ignore
    static readonly Dictionary<Mishap, Row> rows = new()
    {
        [Mishap.Soaked] = new(Fear, "splash", "vorla_brr", "My best cardigan!", "Brrr!", "Next time, keep {0} dry", Stain: "9CCBFF", Flies: Toys.Water, Stays: Toys.Fish),
        [Mishap.Slimed] = new(DameVorlaSniffandFall, "splat", "vorla_disgust", "Eeew!", "Yuck!", "That slime was for the Dame", Stain: "A8F070", Flies: Toys.Slime, Stays: Toys.SlimeCap),
        [Mishap.Burnt] = new(TeacherHurtAndJump, "ignite", "vorla_scream", "Hot, hot, hot!", "My hair!", "Put it out before {0} walks in", Stain: "FF9C8C", Flies: Toys.Spark, Stays: Toys.Flame),
        [Mishap.Bonked] = new(RockDroponDameVorla, "bonk", "vorla_hit_3", "My poor head!", "Birdies ...", "Mind what hangs over {0}", Flies: Stickers.Star, Wears: GeneralItemname.StunnedStarsParticles),
        [Mishap.Stung] = new(beesAttack, "bonk", "vorla_fear_2", "Not the bees!", "Bzzz?!", "Show the bees the Dame first", Stain: "FFC4B8", Flies: Toys.Bee, Wears: GeneralItemname.Beehive),
        [Mishap.Caked] = new(cutCake, "splat", "vorla_prank_1", "Who baked this?", "Mmmpf!", "That cake was for the Dame", Flies: Toys.Heart, Stays: Toys.Cream),
        [Mishap.Blasted] = new(bombBlast, "poof", "vorla_dizzy", "Was that the bell?", "Too close ...", "Hide {0} before the bang", Stain: "7890B8", Flies: Toys.Smoke),
        [Mishap.Spiked] = new(JoryFallonSpikeAnim, "boing", "vorla_pin", "Yeeouch!", "Ow, ow, ow!", "Look where {0} lands", Flies: Stickers.Star),
        [Mishap.Pecked] = new(TeacherAfterCrow, "squeak_toy", "vorla_fear_1", "That is no nest!", "Shoo! Shoo!", "Show the crow the Dame first", Flies: Toys.Feather),
        [Mishap.Punched] = new(BulletHitAndFall, "slap", "vorla_scream", "Bad monkey!", "Nice monkey ...", "A banana first, then {0}", Flies: Stickers.Star, Wears: GeneralItemname.StunnedStarsParticles),
        [Mishap.Caught] = new(JoryCry, "sting_seen", "vorla_catch_1", "", "Not detention!", "Keep {0} out of her reach", Wears: GeneralItemname.HumanCage),
        [Mishap.Robbed] = new(BouqueAnim, "coins", "vorla_laugh_mean", "Confiscated!", "", "The Dame pocketed the coins", Flies: Stickers.Coin),
        [Mishap.Fed] = new(GorillaEatBanana, "eat", "", "", "", "The gorilla would rather eat", Flies: Toys.Heart),
    };

    /// <summary>The offset from a face to a place where specks can rise without hiding it.</summary>
    public static readonly Vector3 OverHead = new(0, 0.42f, 0);

    /// <summary>
    /// The query is lazy: the parts come into being while the result is enumerated, and once more
    /// on each further enumeration. Callers should therefore copy it into a collection once.
    /// </summary>
    public static IEnumerable<Gag> Of(Characters who, SceneObject level) => rows.Select(row => Build(who, row.Key, row.Value, level));

    /// <summary>
    /// Hangs all pieces on one hidden part named after person and mishap, such as "JORY Soaked", so
    /// that they appear and vanish together. The Gag component is added last and returned; it
    /// carries Who and Mishap, by which the gag can be told from the others.
    /// </summary>
    static Gag Build(Characters who, Mishap mishap, Row row, SceneObject level)
    {
        // The gorilla ignores the row's texts and knows two moods, glad when Fed and hurt
        // otherwise. PARRIN and TOMSY have no case of their own and share the last one.
        var (voice, says) = who switch
        {
            Characters.TEACHER => (row.HerVoice, row.SheSays),
            Characters.GORILLA => (mishap == Mishap.Fed ? "pin_gorilla_glad" : "pin_gorilla_hurt", mishap == Mishap.Fed ? "Ook!" : "Eek!"),
            Characters.JORY => ("jory_scream", row.ChildSays),
            Characters.WELNA => ("welna_scream", row.ChildSays),
            _ => ("kid_scream", row.ChildSays),
        };
        var gag = level.Part($"{who} {mishap}", shown: false);
        gag.Add(new Follows { Who = who });
        gag.Sounds(row.Sound);
        // Some rows have no words: Caught for TEACHER, Robbed for the children, and Fed for both.
        // Pecked must keep its words, because the step after this one looks up the "Speech" child
        // and relies on finding it.
        if (says != "")
            Bubbles.Speech(gag, says);
        // The crow hovers right above a child's face, so the child's speech bubble moves up.
        if (mishap == Mishap.Pecked && who != Characters.TEACHER)
            gag.Child("Speech")!.LocalPosition += OverHead;
        if (row.Flies != null)
        {
            // Water and slime run down, so their stream gets a negative speed and starts below the
            // face; the other specks start above the face and rise. The single burst before the
            // stream starts above the head for both sorts.
            var drips = mishap is Mishap.Soaked or Mishap.Slimed;
            gag.Burst(row.Flies, Color.White, 16, size: 0.3f).Object.LocalPosition += OverHead;
            var stream = gag.Stream(row.Flies, Color.White, mishap == Mishap.Stung ? 14 : 5, 0.2f, drips ? -1 : 0.7f, wide: 0.8f);
            stream.Object.LocalPosition += drips ? -OverHead : OverHead;
        }
        // Cream sits lower, at 0.14 instead of 0.34, so that it covers the face rather than
        // topping the head like a cap.
        if (row.Stays != null)
            gag.Cutout(row.Stays, 0.72f, Depth.Worn, new(0, mishap == Mishap.Caked ? 0.14f : 0.34f))
                .Object.Add(new Sways { Stretch = 0.07f, Pace = 10 });
        // The pattern unwraps the nullable value, so an enum member with the value 0 still counts
        // as an item; only null skips this step.
        if (row.Wears is { } item)
            gag.Add(new EnableDisableCharaterItems { characterItemInfo = [new(who, item)] });
        // A stain needs two lerpers, because each one changes a single mesh: index 0 takes the
        // person's own cloth, index 1 the face material that all the people share. Rows without a
        // stain leave both meshes alone.
        if (row.Stain is { } stain)
        {
            gag.Add(
                new MaterialLerper
                {
                    characterName = who,
                    meshIndex = 0,
                    materialToAssign = [Stained(PinPeople.ClothOf(who), stain)],
                }
            );
            gag.Add(
                new MaterialLerper
                {
                    characterName = who,
                    meshIndex = 1,
                    materialToAssign = [Stained(Cast.FaceMaterial, stain)],
                }
            );
        }
        // Turns the enum name into a readable one: JORY gives 'J' plus "ory", so the Soaked row
        // reads "Next time, keep Jory dry". Rows without {0} pass through Format unchanged.
        var why = string.Format(row.Why, who.ToString()[0] + who.ToString()[1..].ToLowerInvariant());
        // An empty voice becomes null instead of a search for a clip without a name. In the
        // present table this happens only for TEACHER when Fed.
        return gag.Add(
            new Gag
            {
                Who = who,
                Mishap = mishap,
                Does = row.Does,
                Voice = voice == "" ? null : Clip(voice),
                Why = why,
            }
        );
    }

    /// <summary>
    /// Tint and glow are set on the result of Own rather than on the material passed in, which
    /// matters because the face material is used for more than one person.
    /// </summary>
    static Material Stained(Material clean, Color stain)
    {
        var stained = clean.Own();
        stained.Tint = stain;
        // A tint can only darken, so the clothes get some glow.
        stained.Glow = 0.25f;
        return stained;
    }

    /// <summary>Stars that rain over a won level.</summary>
    public static SceneObject Cheers(SceneObject level)
    {
        var cheers = level.Part("Cheers", shown: false);
        cheers.Sounds("jory_cheer");
        foreach (var speck in (Picture[])[Stickers.Star, Toys.Heart])
        {
            var stars = cheers.Burst(speck, Color.White, 22, size: 0.5f, speed: 1);
            // The stars fall straight down, behind the people.
            stars.Spread = 0;
            stars.Object.LocalPosition = new(0, 0, Depth.Liquid - 0.1f);
            // The colour stays white to the end while the size goes to zero, so the specks vanish
            // by shrinking and not by fading.
            stars.EndColor = Color.White;
            stars.EndSize = 0;
            // Hearts and stars fall in areas of different sizes; otherwise every heart would be exactly on a star.
            stars.Area = speck == Toys.Heart ? new(-5, 9, 0) : new(6, 10, 0);
            stars.Life = 1.6f;
            stars.Gravity = 2;
        }
        return cheers;
    }

    /// <summary>What a bomb leaves: a flash, a fireball behind the people, splinters, and soot that keeps smoking.</summary>
    public static SceneObject Blast(SceneObject level)
    {
        // The same picture is used three times: the flash dissolves after a delay of 0.2, the
        // fireball after 1.8, and the dark soot has no DisolveItem, so it is what remains.
        var blast = level.Part("Blast", shown: false);
        blast.Add(
            new DisolveItem
            {
                mat = blast.Cutout(Toys.Bang, 4, Depth.Bubble).Material!,
                delay = 0.2f,
                speed = 3.5f,
            }
        );
        blast.Add(
            new DisolveItem
            {
                mat = blast.Cutout(Toys.Bang, 3.8f, Depth.Liquid).Material!,
                delay = 1.8f,
                speed = 1.5f,
            }
        );
        blast.Cutout(Toys.Bang, 2.8f, Depth.Liquid + 0.1f).Material!.Tint = "20183090";
        blast.Stream(Toys.Smoke, Color.White, 4, 0.5f, 0.9f, wide: 0.8f).Object.LocalPosition = new(0, 0, Depth.Liquid - 0.1f);
        blast.Burst(Toys.Crate, Color.White, 14, size: 0.3f, speed: 6);
        // Negative gravity lets this smoke rise, while the splinters of the burst before it keep
        // their default gravity.
        blast.Burst(Toys.Smoke, Color.White, 12, size: 0.9f, speed: 2).Gravity = -1;
        return blast;
    }
}
