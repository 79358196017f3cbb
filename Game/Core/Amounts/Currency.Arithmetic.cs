namespace Game;

// Sums, products and comparisons that give something new.
public readonly partial struct Currency
{
    public static Currency operator +(Currency one, Currency other)
    {
        Span<long> sums = stackalloc long[unit.Length];
        for (int i = 0; i < sums.Length; i++) sums[i] = (long)one.Group(i) + other.Group(i);
        return new(Carry(sums));
    }

    /// <summary>What is left of the first amount, and nothing where the second is more.</summary>
    public static Currency operator -(Currency one, Currency other)
    {
        if (one <= other) return new();
        Span<long> sums = stackalloc long[unit.Length];
        for (int i = 0; i < sums.Length; i++) sums[i] = (long)one.Group(i) - other.Group(i);
        return new(Carry(sums));
    }

    public static Currency operator *(Currency currency, int factor)
    {
        Span<long> sums = stackalloc long[unit.Length];
        for (int i = 0; i < sums.Length; i++) sums[i] = (long)currency.Group(i) * factor;
        return new(Carry(sums));
    }

    /// <summary>
    /// The fraction of each product is carried into the groups below. Beyond seven digits that is a rounding error, with which all prices have been made.
    /// </summary>
    public static Currency operator *(Currency currency, float factor)
    {
        if (factor == 1) return currency;
        Span<long> sums = stackalloc long[unit.Length];
        for (int i = sums.Length - 1; i >= 0; i--)
        {
            if (currency.Group(i) == 0) continue;
            float part = currency.Group(i) * factor;
            sums[i] += (long)part;
            for (int below = i - 1; below >= 0; below--)
            {
                part = part * 1000 % 1000;
                sums[below] += (long)part;
            }
        }
        return new(Carry(sums));
    }

    /// <summary>A product beyond the last group is reported and becomes the largest amount there is.</summary>
    public static Currency operator *(Currency one, Currency other)
    {
        int count = unit.Length;
        Span<long> sums = stackalloc long[2 * count];
        for (int i = 0; i < count; i++)
        for (int j = 0; j < count; j++)
        {
            long part = (long)one.Group(i) * other.Group(j);
            if (i + j > 0) sums[i + j - 1] += part;
            else sums[0] += (long)(0.001f * part);
        }
        if (!sums[count..].ContainsAnyExcept(0)) return new(Carry(sums[..count]));
        Refuse($"{one} times {other} is more than any amount can hold.");
        return new([.. Enumerable.Repeat(999, count)]);
    }

    /// <summary>How far apart two amounts are, whichever is the larger.</summary>
    public static Currency GetDistanceValue(Currency c1, Currency c2) => c1 > c2 ? c1 - c2 : c2 - c1;

    /// <summary>The first amount divided by the second, as exact as the <paramref name="accuracy"/> highest groups.</summary>
    public static float GetRatio(Currency c1, Currency c2, int accuracy)
    {
        int top = Math.Max(c1.Highest(), c2.Highest());
        var (over, under) = (0f, 0f);
        for (int i = top; i > Math.Max(top - accuracy, -1); i--) (over, under) = (over * 1000 + c1.Group(i), under * 1000 + c2.Group(i));
        return over == 0 ? 0 : under == 0 ? float.MaxValue : over / under;
    }

    private int Highest()
    {
        int i = unit.Length - 1;
        while (i > 0 && Group(i) <= 0) i--;
        return i;
    }
}
