/*
 * Synthesises a pitched tone sample by sample. The constructor reads the settings and fixes the
 * length; Fill then advances trill and phase, packs them into a Moment, and lets Colour pick the
 * formula for the timbre. The envelope is applied afterwards, so colours that also use the
 * strength change in timbre as well as loudness. The Splitter filters carry state between samples,
 * so samples must be computed in order.
 */
using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// A sung pitch. Settings: o colour (0 pure, 1 slide whistle, 2 squeaky rubber, 3 twang, 4 horn, 5 soft organ), f pitch, p how the
/// pitch bends, k resonance of the mouth, a attack, s hold, d fade-out, v trills per second by w semitones, u how fast these die away.
/// </summary>
sealed class Tone : Model
{
    static readonly Curve a4 = new(440),
        mouth = new(900);
    readonly Curve pitch,
        resonance;
    readonly double fading,
        attack,
        hold,
        trills,
        trillDepth,
        trillFades,
        bend;
    readonly int colour;

    public Tone(Layer layer, Dice dice)
        : base(dice)
    {
        // Settings with a spread draw from the same dice in this order, so reordering these reads
        // changes how existing sounds come out.
        pitch = layer.Curve('f', a4, dice);
        resonance = layer.Curve('k', mouth, dice);
        fading = layer.Value('d', 0.4, dice);
        attack = layer.Value('a', 0.02, dice);
        hold = layer.Value('s', 0, dice);
        trills = layer.Value('v', 5.5, dice);
        trillDepth = layer.Value('w', 0.2, dice);
        trillFades = layer.Value('u', 0, dice);
        bend = layer.Value('p', 1, dice);
        colour = (int)layer.Value('o', 0, dice);
        Length = Wave.Samples(attack + hold + fading);
    }

    /// <summary>The state of the tone at one sample, from which each colour computes its sound.</summary>
    struct Moment
    {
        public double Phase,
            Hertz,
            Strength,
            Resonance,
            Time;
        public int Partials;
        /// <summary>
        /// True on every eighth sample, the first included, so the filters are tuned before they
        /// run. Resonance is filled in only then and is zero otherwise.
        /// </summary>
        public bool Retunes;
    }

    protected override void Fill(float[] sound)
    {
        var noise = new Noise(Dice.Split());
        var drift = new Wander(Dice.Split(), 6);
        double phase = 0,
            trill = Dice.Share() * 6;
        for (var i = 0; i < sound.Length; i++)
        {
            // Bends the progress along the curves: with p2 the tone is only a quarter along its
            // pitch curve at half time.
            double t = i / Rate,
                share = Pow(i / (double)sound.Length, bend);
            trill += 2 * PI * trills * (trillFades > 0 ? 1 + t * 0.6 : 1) / Rate;
            // With u the trill starts at full depth and dies away; without it the depth grows from
            // nothing over the first quarter second.
            var depth = trillDepth * (trillFades > 0 ? Exp(-t * trillFades) : Min(1, t * 4));
            var hertz = pitch.At(share) * Pow(2, (depth * Sin(trill) + 0.06 * drift.Next()) / 12);
            // Summing small steps keeps the wave unbroken while the pitch moves. Dropping whole
            // turns is harmless because partials are whole multiples.
            phase += hertz / Rate;
            phase -= Floor(phase);
            // Partials stay at or below 15000 Hz and number at most 40: a 440 Hz tone gets 34, a
            // 300 Hz tone 40.
            var moment = new Moment
            {
                Phase = 2 * PI * phase,
                Hertz = hertz,
                Strength = Envelope(t, attack, hold, fading),
                Time = t,
                Partials = (int)Min(40, 15000 / hertz),
                Retunes = (i & 7) == 0,
            };
            if (moment.Retunes)
            {
                moment.Resonance = resonance.At(share);
                // Swings the resonance up to 0.9 octave either way in step with the trill, so 900
                // Hz moves between about 482 and 1680.
                if (colour == 3)
                    moment.Resonance *= Pow(2, 0.9 * Sin(trill) * (trillFades > 0 ? Exp(-t * trillFades * 0.5) : 1));
            }
            sound[i] = (float)(Colour(moment, noise) * moment.Strength * 0.6);
        }
        Wave.Fade(sound, 0, 0.01);
    }

    Splitter first,
        second,
        third;

    double Colour(in Moment now, Noise noise) =>
        colour switch
        {
            1 => Whistle(now, noise),
            2 => Rubber(now, noise),
            3 => Twang(now),
            4 => Horn(now),
            5 => Sin(now.Phase) + 0.35 * Sin(2 * now.Phase) + 0.12 * Sin(3 * now.Phase) + 0.08 * Sin(4 * now.Phase),
            _ => Sin(now.Phase),
        };

    double Whistle(in Moment now, Noise noise)
    {
        if (now.Retunes)
            first.Set(now.Hertz * 1.01, 9);
        first.Run(noise.White());
        // The breath noise is strongest at the onset: its factor falls from 1.2 to about 0.35
        // after 50 ms.
        return Sin(now.Phase)
            + 0.09 * Sin(2 * now.Phase)
            + 0.05 * Sin(3 * now.Phase)
            + first.Peak * (0.30 + 0.9 * Exp(-now.Time * 60))
            + noise.Pink() * 0.012;
    }

    double Rubber(in Moment now, Noise noise)
    {
        double sum = 0,
            gain = 1,
            bright = 0.80 + 0.12 * now.Strength;
        for (var k = 1; k <= now.Partials; k++)
        {
            sum += Sin(k * now.Phase + k * k * 0.3) * gain;
            gain *= bright * (k == 1 ? 1.1 : 1);
        }
        sum = sum * 0.4 + noise.White() * 0.10;
        if (now.Retunes)
        {
            first.Set(now.Resonance, 3);
            second.Set(now.Resonance * 2.6, 4);
        }
        first.Run(sum);
        second.Run(sum);
        return first.Peak * 1.2 + second.Peak * 0.8 + sum * 0.12;
    }

    double Twang(in Moment now)
    {
        double sum = 0;
        for (var k = 1; k <= now.Partials; k++)
            sum += Sin(k * now.Phase) / Pow(k, 0.55);
        if (now.Retunes)
        {
            first.Set(now.Resonance, 7);
            second.Set(now.Resonance * 2.2, 7);
            third.Set(now.Resonance * 0.45, 3);
        }
        first.Run(sum);
        second.Run(sum);
        third.Run(sum);
        return first.Peak * 0.9 + second.Peak * 0.45 + third.Peak * 0.35 + sum * 0.03;
    }

    double Horn(in Moment now)
    {
        double sum = 0,
            gain = 1;
        for (var k = 1; k <= now.Partials; k++)
        {
            sum += Sin(k * now.Phase) * gain;
            // Each partial has 0.52 times the gain of the one before near silence and 0.85 times
            // at full strength, so the horn brightens as it swells.
            gain *= 0.52 + 0.33 * now.Strength;
        }
        if (now.Retunes)
            first.Set(now.Resonance, 1.2);
        first.Run(sum);
        return first.Peak * 0.6 + sum * 0.25;
    }
}
