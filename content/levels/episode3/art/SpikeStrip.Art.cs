using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class SpikeStrip
{
    static void Nose(MeshBuilder m)
    {
        HouseParts.HerCar.Nose(m);
        HouseParts.HerCar.Rim(m, ofNose: true);
        HouseParts.HerCar.Engine(m);
        Wheels(m, 1.3);
    }

    static void Tail(MeshBuilder m)
    {
        HouseParts.HerCar.Tail(m);
        HouseParts.HerCar.Rim(m, ofNose: false);
    }

    static void LeftDoor(MeshBuilder m) => Door(m, -1);

    static void RightDoor(MeshBuilder m) => Door(m, 1);

    static void Door(MeshBuilder m, double side)
    {
        HouseParts.HerCar.Door(m, side);
        HouseParts.HerCar.DoorRim(m, side);
    }

    /// <summary>Her car without its bodywork and its nose.</summary>
    static void Frame(MeshBuilder m)
    {
        HouseParts.HerCar.Chassis(m);
        Wheels(m, -1.28);
    }

    static void Wheels(MeshBuilder m, double z)
    {
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.63, 0.33, z, roll: side * -90))
                HouseParts.HerCar.Tyre(m);
    }

    static void Doughnut(MeshBuilder m) => Doughnut(m, isBitten: false);

    static void BittenDoughnut(MeshBuilder m) => Doughnut(m, isBitten: true);

    /// <summary>
    /// A doughnut as large as a swimming ring, with sprinkles and runny pink icing. The bite is at the front right.
    /// </summary>
    static void Doughnut(MeshBuilder m, bool isBitten)
    {
        const double Across = 0.35,
            Thick = 0.165,
            BiteAt = 0.14;
        m.Use(Surfaces.Satin, "DE9A48");
        m.Sheet(160, 32, (u, v) => On(u, v * Math.Tau, 0), closed: true, paint: (u, v) => IsGone(u, v * Math.Tau) ? "FFE9B4" : "DE9A48");
        m.Use(Surfaces.Gloss, "F765A2");
        m.Sheet(160, 24, (u, v) => On(u, Iced(u, v), 0.026 * Math.Pow(Math.Sin(v * Math.PI), 0.4)), closed: true);
        for (var i = 0; i < 54; i++)
        {
            m.Use(Surfaces.Gloss, Palette.Toys[i % Palette.Toys.Length]);
            double round = i * 0.618 % 1,
                angle = Math.PI * (0.22 + i * 0.37 % 0.56);
            var at = On(round, angle, 0.03);
            if (!IsGone(round, angle))
                using (m.At(at.X, at.Y, at.Z, yaw: i * 67))
                    m.Puff(0, 0, 0, 0.062, 0.02, 0.02, 2, 3);
        }

        bool IsGone(double round, double angle) => Across + Math.Cos(angle) * Thick > Left(round, angle);

        // How far out the dough reaches where a round mouth with four teeth has bitten into it.
        double Left(double round, double angle)
        {
            const double Mouth = 0.27,
                Middle = 0.6;
            var (aside, ahead) = Math.SinCos((round - BiteAt) * Math.Tau);
            double left = Middle * aside,
                up = Math.Sin(angle) * Thick,
                deep = Mouth * Mouth - left * left - up * up * 1.4;
            if (!isBitten || ahead < 0 || deep < 0)
                return double.MaxValue;
            return Middle * ahead - Math.Sqrt(deep) - 0.02 * Math.Abs(Math.Sin(left / Mouth * Math.PI * 2));
        }

        // The icing stretches from the outer edge, where it has run down in tongues, over the top to the inner edge.
        static double Iced(double round, double share)
        {
            var from = -0.1 - 0.2 * Math.Sin(round * Math.Tau * 7) - 0.12 * Math.Sin(round * Math.Tau * 11 + 1);
            return from + share * (Math.PI + 0.3 - from);
        }

        Vector3 On(double round, double angle, double lift)
        {
            var (sin, cos) = Math.SinCos(round * Math.Tau);
            // The icing ends just behind the dough that the bite has laid bare.
            var reach = Math.Min(Across + Math.Cos(angle) * (Thick + lift), Left(round, angle) - lift * 0.3);
            return new((float)(sin * reach), (float)(Math.Sin(angle) * (Thick + lift) * 0.85), (float)(cos * reach));
        }
    }

    /// <summary>
    /// Where the swept part of the drive begins, measured from the spikes, and how long it is, in metres.
    /// It runs from the parked car to the street.
    /// </summary>
    const double SweptFrom = -3.6,
        SweptLength = 14.6;

    /// <summary>She has had the drive swept down to the cobbles.</summary>
    static void SweptDrive(MeshBuilder m)
    {
        m.Use(Surfaces.Cobbles);
        m.Floor(-2.1, SweptFrom, 2.1, SweptFrom + SweptLength);
    }

    /// <summary>The snow that was swept to both sides of the drive.</summary>
    static void SnowBanks(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "BFE2FF");
        foreach (var side in BothSides)
            m.Sheet(
                10,
                60,
                (across, along) =>
                {
                    var swell = Math.Sin(along * 31 + side) + Math.Sin(along * 53);
                    return new(
                        (float)(side * 2.15 + (across - 0.5) * (0.9 + 0.1 * swell)),
                        (float)(Math.Sin(across * Math.PI) * (0.2 + 0.04 * swell) - 0.01),
                        (float)(SweptFrom + along * SweptLength)
                    );
                },
                flipped: true
            );
    }

    /// <summary>Tracks of snow that tyres have brought in from the street.</summary>
    static void TyreMarks(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "EDF3FF");
        for (var i = -14; i <= 14; i++)
        {
            m.Box(-0.78, 0, i * 0.24, 0.2, 0.004, 0.13, 0);
            m.Box(0.78, 0, i * 0.24, 0.2, 0.004, 0.13, 0);
        }
    }

    static void Hubcap(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Iron);
        m.Puff(0, 0, 0, 0.06, 0.46, 0.46, 2, 5);
        m.Use(Surfaces.Metal, Palette.Brass);
        m.Puff(0, 0, 0, 0.12, 0.24, 0.24, 2, 4);
    }

    static void FlatTyre(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "4E485E");
        m.Puff(0, 0, 0, 0.27, 0.12, 0.56, 2.4, 8);
    }
}
