namespace Game;

// Sums, products and comparisons that give something new.
public partial struct Currency
{
    public static Currency operator +(Currency one, Currency other)
    {
        var sum = new Currency(one);
        sum.Add(other);
        return sum;
    }

    public static Currency operator *(Currency currency, int factor)
    {
        var product = new Currency();
        long carry = 0;
        for (int i = 0; i < product.value.Length; i++) carry = product.Put(i, (long)currency.Group(i) * factor + carry);
        return product;
    }

    /// <summary>
    /// The fraction of each product is carried into the groups below. Beyond seven digits that is a rounding error, with which all prices and rewards have been made.
    /// </summary>
    public static Currency operator *(Currency currency, float factor)
    {
        var product = new Currency();
        var sums = new long[product.value.Length];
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
        return product.Take(sums);
    }

    /// <summary>A product beyond the last group is reported and becomes the largest amount there is.</summary>
    public static Currency operator *(Currency one, Currency other)
    {
        var product = new Currency();
        int count = product.value.Length;
        var sums = new long[2 * count];
        for (int i = 0; i < count; i++)
        for (int j = 0; j < count; j++)
        {
            long part = (long)one.Group(i) * other.Group(j);
            if (i + j > 0) sums[i + j - 1] += part;
            else sums[0] += (long)(0.001f * part);
        }
        if (sums.AsSpan(count).ContainsAnyExcept(0))
        {
            Refuse($"{one} times {other} is more than any amount can hold.");
            product.value.AsSpan().Fill(999);
            return product;
        }
        return product.Take(sums);
    }

    /// <summary>How far apart two amounts are, whichever is the larger.</summary>
    public static Currency GetDistanceValue(Currency c1, Currency c2)
    {
        var (more, less) = c1 > c2 ? (c1, c2) : (c2, c1);
        var distance = new Currency(more);
        distance.Use(less);
        return distance;
    }

    /// <summary>The distance between two amounts as they are shown, so that the three numbers on a panel agree.</summary>
    public static string GetDistanceValueText(Currency c1, Currency c2) => GetDistanceValue(c1.AsShown(), c2.AsShown()).GetValueText("");

    /// <summary>The first amount divided by the second, as exact as the <paramref name="accuracy"/> highest groups.</summary>
    public static float GetRatio(Currency c1, Currency c2, int accuracy)
    {
        int top = Math.Max(c1.Highest(), c2.Highest());
        var (over, under) = (0f, 0f);
        for (int i = top; i > Math.Max(top - accuracy, -1); i--) (over, under) = (over * 1000 + c1.Group(i), under * 1000 + c2.Group(i));
        return over == 0 ? 0 : under == 0 ? float.MaxValue : over / under;
    }

    private readonly int Highest()
    {
        int i = unit.Length - 1;
        while (i > 0 && Group(i) <= 0) i--;
        return i;
    }

    private readonly Currency AsShown() => new(GetValueText("@"), "@");

    private readonly Currency Take(ReadOnlySpan<long> sums)
    {
        long carry = 0;
        for (int i = 0; i < value.Length; i++) carry = Put(i, sums[i] + carry);
        return this;
    }
}
